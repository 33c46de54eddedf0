import Phaser from "phaser";

type Source = Phaser.Textures.TextureSource;

// The engine hands a picture to the graphics card as soon as its texture exists, and most textures exist for objects that the
// title hides. A canvas that is to be painted later is neither painted nor handed over before somebody shows or reads it.
const painters = new WeakMap<object, () => void>();
const prototype = Phaser.Textures.TextureSource.prototype as Source & { init(game: Phaser.Game): void };
const { init } = prototype;

export function paintWhenShown(canvas: HTMLCanvasElement, paint: () => void): void {
  painters.set(canvas, paint);
}

prototype.init = function (game) {
  const { image } = this;
  const paint = this.renderer && image && painters.get(image);
  if (!paint) {
    init.call(this, game);
    return;
  }
  const set = (name: string, value: unknown): void => {
    Object.defineProperty(this, name, { value, writable: true, enumerable: true, configurable: true });
  };
  const takeIn = (): void => {
    set("image", image);
    set("glTexture", null);
    paint();
    init.call(this, game);
  };
  for (const name of ["image", "glTexture"] as const) {
    Object.defineProperty(this, name, {
      get: () => {
        takeIn();
        return this[name];
      },
      set: (value: unknown) => {
        set(name, value);
      },
      enumerable: true,
      configurable: true,
    });
  }
};
