const FADE_MS = 300;

/** Texts among the children stay texts: nothing here is read as markup. */
export function element<T extends keyof HTMLElementTagNameMap>(
  tag: T,
  properties: Partial<HTMLElementTagNameMap[T]>,
  ...children: (Node | string)[]
): HTMLElementTagNameMap[T] {
  const made = Object.assign(document.createElement(tag), properties);
  made.append(...children);
  return made;
}

export function addStyleOnce(id: string, rules: string): void {
  if (!document.getElementById(id)) {
    document.head.append(element("style", { id }, rules));
  }
}

/** Darkens the page and lays a card on it; dialog.css has the look. Answers the dark overlay. */
export function openDialog(id: string, ...content: Node[]): HTMLElement {
  const card = element("div", { id, className: "dialog-card", role: "dialog" }, ...content);
  const overlay = element("div", { id: `${id}-overlay`, className: "dialog-overlay" }, card);
  // The engine listens on the whole window, and would take these too.
  for (const type of ["mousedown", "touchstart", "keydown"]) {
    overlay.addEventListener(type, (event) => event.stopPropagation());
  }
  document.body.append(overlay);
  return overlay;
}

export function closeDialog(overlay: HTMLElement, onGone?: () => void): void {
  addStyleOnce("fadeOutAnimation", "@keyframes fadeOut { from { opacity: 1 } to { opacity: 0 } }");
  overlay.style.animation = `fadeOut ${FADE_MS}ms forwards`;
  overlay.inert = true;
  setTimeout(() => {
    overlay.remove();
    onGone?.();
  }, FADE_MS);
}
