import type Phaser from "phaser";

type Text = Phaser.GameObjects.Text;

/** Narrows the letters of a text that is too wide, and keeps every one of them. */
export function squeezeToFit<T extends Text>(text: T, width: number): T {
  text.scaleX = Math.min(text.scaleY, width / text.width);
  return text;
}

/** Letters can still be read well at this share of their width. */
const NARROWEST = 0.85;

/** Writes a name. One that is too wide gets narrower letters, and if that is not enough, loses its end to a full stop. */
export function shortenToFit<T extends Text>(text: T, name: string, width: number): T {
  squeezeToFit(text.setText(name), width);
  const narrowest = NARROWEST * text.scaleY;
  if (text.scaleX < narrowest) {
    text.scaleX = narrowest;
    const letters = [...name];
    while (text.displayWidth > width && letters.length > 1) {
      letters.pop();
      text.setText(`${letters.join("").replace(/[\s.]+$/, "")}.`);
    }
  }
  return text;
}
