import Phaser from "phaser";

type Source = Phaser.Textures.TextureSource & { init(game: Phaser.Game): void };

// The engine hands a picture to the graphics card as soon as its texture exists, and most textures exist for objects that the
// title hides. A canvas that is to be painted later is neither painted nor handed over before somebody shows or reads it.
const painters = new WeakMap<object, () => void>();
const blank = new WeakMap<Source, Source["image"]>();
const prototype = Phaser.Textures.TextureSource.prototype as Source;
const { init, destroy } = prototype;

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
  blank.set(this, image);
  for (const name of ["image", "glTexture"] as const) {
    const get = (): unknown => {
      makePlain(this);
      paint();
      init.call(this, game);
      return this[name];
    };
    Object.defineProperty(this, name, { get, enumerable: true, configurable: true });
  }
};

prototype.destroy = function () {
  if (blank.has(this)) {
    makePlain(this);
  }
  destroy.call(this);
};

function makePlain(source: Source): void {
  const values = { image: blank.get(source), glTexture: null };
  blank.delete(source);
  for (const [name, value] of Object.entries(values)) {
    Object.defineProperty(source, name, { value, writable: true, enumerable: true, configurable: true });
  }
}
