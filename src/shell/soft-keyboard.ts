/** In page pixels. Less than this between the window and what is visible is a browser's bar, not a keyboard. */
const SMALLEST_KEYBOARD = 100;
/** Kept free below the field, and above it. */
const MARGIN = 12;

let field: HTMLElement | null = null;
let shift = 0;
let isUpdatePending = false;

/** Moves the game up while the on-screen keyboard would cover the field that is typed in. */
export function initSoftKeyboardAdapt(): void {
  if (typeof window === "undefined" || "__softKeyboardAdapted" in window) {
    return;
  }
  Object.assign(globalThis, { __softKeyboardAdapted: true });
  // The keyboard slides in, and not every phone says when it has arrived.
  const updateNowAndAfter = (...delays: number[]): void => {
    scheduleUpdate();
    delays.forEach((delay) => setTimeout(scheduleUpdate, delay));
  };
  document.addEventListener("focusin", ({ target }) => {
    if (isTextInput(target)) {
      field = target;
      updateNowAndAfter(120, 320);
    }
  });
  document.addEventListener("focusout", () => {
    field = null;
    applyShift(0);
  });
  window.visualViewport?.addEventListener("resize", scheduleUpdate);
  window.visualViewport?.addEventListener("scroll", scheduleUpdate);
  window.addEventListener("resize", () => updateNowAndAfter(150));
}

function isTextInput(target: unknown): target is HTMLElement {
  return target instanceof HTMLElement && ["INPUT", "TEXTAREA"].includes(target.tagName);
}

function scheduleUpdate(): void {
  if (!isUpdatePending) {
    isUpdatePending = true;
    requestAnimationFrame(() => {
      isUpdatePending = false;
      update();
    });
  }
}

function update(): void {
  const viewport = window.visualViewport;
  const visibleBottom = viewport ? viewport.height + viewport.offsetTop : Infinity;
  if (!field || window.innerHeight - visibleBottom < SMALLEST_KEYBOARD) {
    return applyShift(0);
  }
  // Where the field would be without the shift: else every second update would take the shift back.
  const { top, bottom } = field.getBoundingClientRect();
  applyShift(Math.min(bottom + shift - (visibleBottom - MARGIN), top + shift - MARGIN));
}

function applyShift(pixels: number): void {
  const app = document.getElementById("app");
  const wanted = Math.max(0, Math.round(pixels));
  if (app && wanted !== shift) {
    shift = wanted;
    app.style.transform = shift ? `translateY(-${shift}px)` : "";
  }
}
