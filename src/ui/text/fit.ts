import type Phaser from "phaser";

type Text = Phaser.GameObjects.Text;

/** Narrows the letters of a text that is too wide, and keeps every one of them. */
export function squeezeToFit<T extends Text>(text: T, width: number): T {
  text.scaleX = Math.min(text.scaleY, width / text.width);
  return text;
}

/** Writes a name; one that is too wide loses its end to a full stop. */
export function shortenToFit<T extends Text>(text: T, name: string, width: number): T {
  const letters = [...name];
  text.setText(name);
  while (text.displayWidth > width && letters.length > 1) {
    letters.pop();
    text.setText(`${letters.join("").replace(/[\s.]+$/, "")}.`);
  }
  return text;
}
