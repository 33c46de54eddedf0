import type Phaser from "phaser";
import { UiTheme } from "../core/enums/ui";
import { legacyCompatibleKeys } from "./scene-base";

type Textured = { setTexture(key: string, frame?: string | number): unknown };

/** In the legacy theme, pictures of the interface that are made from now on show their legacy twins. */
export function addUiThemeOverrides(scene: Phaser.Scene & { uiTheme: UiTheme }): void {
  const keyOf = (key: unknown): unknown =>
    typeof key === "string" && scene.uiTheme !== UiTheme.DEFAULT && legacyCompatibleKeys.has(key)
      ? `${key}_legacy`
      : key;
  for (const factory of ["image", "sprite", "nineslice"] as const) {
    const make = scene.add[factory].bind(scene.add) as (...args: unknown[]) => Textured;
    Object.assign(scene.add, {
      [factory]: (x: number, y: number, texture: unknown, ...rest: unknown[]) => {
        const object = make(x, y, keyOf(texture), ...rest);
        if (keyOf(texture) !== texture) {
          const setTexture = object.setTexture.bind(object);
          object.setTexture = (key, frame) => setTexture(keyOf(key) as string, frame);
        }
        return object;
      },
    });
  }
}
