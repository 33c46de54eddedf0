import Phaser from "phaser";
import { lacksWideLetters, offerWideLetters } from "../text/fonts";

type Text = Phaser.GameObjects.Text & { drawn?: WebGLTexture | null; renderWebGL: Render };
type Render = (renderer: Phaser.Renderer.WebGL.WebGLRenderer, text: Text, ...rest: unknown[]) => void;

// The engine draws a text and hands its picture to the graphics card at every change: five times before it is first seen,
// and also for one that never is. Here a change only measures it, and the rest happens once, when it is shown.
const prototype = Phaser.GameObjects.Text.prototype as Text;
const { updateText, renderWebGL } = prototype;

let isDrawing = false;

/** For whoever wants a text's picture without showing it. */
export function drawText(text: Phaser.GameObjects.Text): HTMLCanvasElement {
  const { renderer } = text;
  text.renderer = null!;
  isDrawing = true;
  try {
    // By way of the text's own method, with which a rich text brings its colours.
    return text.updateText().canvas;
  } finally {
    isDrawing = false;
    text.renderer = renderer;
  }
}

prototype.updateText = function (this: Text) {
  if (isDrawing) {
    return updateText.call(this);
  }
  measure(this);
  this.drawn = null;
  return this;
};

prototype.renderWebGL = function (renderer, text, ...rest) {
  if (!text.drawn && lacksWideLetters(text.text)) {
    offerWideLetters();
  }
  upload(text);
  renderWebGL.call(this, renderer, text, ...rest);
};

/** Gets the texts ready that will be seen as soon as the object is. It fetches no font for them. */
export function drawTextsAhead(object: Phaser.GameObjects.GameObject): void {
  if (object instanceof Phaser.GameObjects.Container) {
    object.getAll("visible", true).forEach(drawTextsAhead);
  } else if (object instanceof Phaser.GameObjects.Text && !lacksWideLetters(object.text)) {
    upload(object as Text);
  }
}

/** Also anew when the graphics card has lost its pictures: the canvas shows another text by then. */
function upload(text: Text): void {
  const { source } = text.frame;
  if (text.width > 0 && (!text.drawn || text.drawn !== source.glTexture?.webGLTexture)) {
    const renderer = text.renderer as Phaser.Renderer.WebGL.WebGLRenderer;
    source.glTexture = renderer.canvasToTexture(drawText(text), source.glTexture ?? undefined, true);
    text.drawn = source.glTexture.webGLTexture;
    // Else the card would get the canvas back for every text, whatever is on it: with a long text, a gigabyte.
    source.glTexture.pixels = null;
  }
}

/** Gives a text the size that drawing it will. */
function measure(text: Text): void {
  const { style, padding, frame, input } = text;
  style.syncFont(text.canvas, text.context);
  const lines = text.runWordWrap(text.text).split(text.splitRegExp as RegExp);
  const size = Phaser.GameObjects.GetTextSize(text, style.getTextMetrics(), lines);
  text.width = style.fixedWidth || size.width + padding.left! + padding.right!;
  text.height = style.fixedHeight || size.height + padding.top! + padding.bottom!;
  text.updateDisplayOrigin();
  const [width, height] = [text.width, text.height].map((length) => Math.max(length * style.resolution, 1));
  frame.source.updateSize(width, height);
  frame.setSize(width, height);
  if (input && !input.customHitArea) {
    Object.assign(input.hitArea as object, { width: text.width, height: text.height });
  }
}
