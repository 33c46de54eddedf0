import Phaser from "phaser";

// With pixel art the engine sets every new texture to the filter it has already, and for that uploads it a second time.
const { prototype } = Phaser.Renderer.WebGL.WebGLRenderer;
const { setTextureFilter } = prototype;

prototype.setTextureFilter = function (texture, filter) {
  const wanted = filter === (Phaser.Textures.FilterMode.LINEAR as number) ? this.gl.LINEAR : this.gl.NEAREST;
  const isSet = texture.minFilter === wanted && texture.magFilter === wanted;
  return isSet ? this : setTextureFilter.call(this, texture, filter);
};
