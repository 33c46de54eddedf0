import { isTouchCapable } from "../platform/device";

/** How long the switch stays in sight after the mouse has come to rest. */
const LINGER_MS = 1500;

/** The switch that shows and hides the on-screen buttons. */
export function setUpTouchSwitch(): void {
  // With keys and a mouse the buttons would only take room from the picture, until somebody switches them on.
  (document.getElementById("toggleVirtualKeys") as HTMLInputElement).checked = !isTouchCapable();
  // The engine would take the press too, where the switch lies on the picture.
  for (const type of ["mousedown", "touchstart"]) {
    document.querySelector(".virtual-keys-toggle")!.addEventListener(type, (event) => event.stopPropagation());
  }
  let rest: ReturnType<typeof setTimeout> | undefined;
  window.addEventListener("mousemove", () => {
    document.body.classList.add("mouse-moves");
    clearTimeout(rest);
    rest = setTimeout(() => document.body.classList.remove("mouse-moves"), LINGER_MS);
  });
}
