import { addStyleOnce, element } from "../elements";

const ID = "mobile-file-helper-toast";
const SHOWN_MS = 2400;
const GONE_MS = 280;

const LOOK = `position: fixed; z-index: 10050; bottom: 12vh; inset-inline: 0; margin: auto; box-sizing: border-box;
  width: fit-content; max-width: 86vw; padding: 10px 16px; border-radius: 8px; background: rgb(36 28 44 / 92%);
  box-shadow: 0 0 0 1px rgb(255 255 255 / 25%); color: #f8f8f8; font: 13px / 1.5 sans-serif, quolith;
  text-align: center; white-space: pre-line; overflow-wrap: anywhere; pointer-events: none;
  animation: mfh-toast-in 0.2s; transition: opacity 0.25s`;

/** A short message over the game; it takes the place of the one before. */
export function showToast(text: string, duration = SHOWN_MS): void {
  try {
    document.getElementById(ID)?.remove();
    addStyleOnce("mfh-toast-keyframes", "@keyframes mfh-toast-in { from { opacity: 0; transform: translateY(8px) } }");
    const toast = element("div", { id: ID, role: "status" }, text);
    toast.style.cssText = LOOK;
    document.body.append(toast);
    setTimeout(() => {
      toast.style.opacity = "0";
      setTimeout(() => toast.remove(), GONE_MS);
    }, duration);
  } catch {
    // What it tells of has happened all the same.
  }
}
