import Phaser from "phaser";
import { offerWideLetters, WIDE_LETTER } from "../text/fonts";

type Text = Phaser.GameObjects.Text & { isStale?: boolean; renderWebGL: Render };
type Render = (renderer: Phaser.Renderer.WebGL.WebGLRenderer, text: Text, ...rest: unknown[]) => void;

// The engine hands a text's picture to the graphics card at every change: five times before it is first seen, and also for
// one that never is. Here it goes there once, when it is drawn.
const prototype = Phaser.GameObjects.Text.prototype as Text;
const { updateText, renderWebGL } = prototype;

prototype.updateText = function (this: Text) {
  const { renderer } = this;
  this.renderer = null!;
  updateText.call(this);
  this.renderer = renderer;
  this.isStale = true;
  return this;
};

prototype.renderWebGL = function (renderer, text, ...rest) {
  if (text.isStale && text.width > 0) {
    if (WIDE_LETTER.test(text.text) && offerWideLetters()) {
      text.updateText();
    }
    text.isStale = false;
    const { source } = text.frame;
    source.glTexture = renderer.canvasToTexture(text.canvas, source.glTexture ?? undefined, true);
  }
  renderWebGL.call(this, renderer, text, ...rest);
};
