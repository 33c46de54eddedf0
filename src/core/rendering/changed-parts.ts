import Phaser from "phaser";
import { type Area, joinAreas, overlap, sizeOf } from "./areas";
import {
  type Buffer,
  type Context,
  copyState,
  copyValue,
  type Draw,
  findArea,
  findChanges,
  isSameValue,
  type Program,
  type Texture,
  type Uniforms,
  type VertexArray,
} from "./draws";

type Renderer = Phaser.Renderer.WebGL.WebGLRenderer;

/** Where more than this share of the picture has changed, all of it is drawn. */
const MOST_IN_PARTS = 0.8;

/** A browser may lose what it shows without a word. After so many frames the whole picture is drawn in any case. */
const FRAMES_TRUSTED = 120;

/**
 * Draws only those parts of the picture that differ from the one on show: creatures move a few times a second, and most of
 * the battle stands still. Without a graphics card, drawing is most of what a frame costs; on a phone it is the battery.
 * It needs `preserveDrawingBuffer`: what is not drawn anew has to be there still.
 */
export function drawChangedParts(game: Phaser.Game): void {
  const renderer = game.renderer as Renderer | null;
  if (!renderer?.gl.getContextAttributes()?.preserveDrawingBuffer) {
    return;
  }
  const picture = new PictureOnShow(renderer);
  const forget = (): void => picture.forget();
  renderer.on(Phaser.Renderer.Events.LOSE_WEBGL, forget);
  renderer.on(Phaser.Renderer.Events.RESTORE_WEBGL, forget);
  // A canvas that is given a size is empty, even if it had that size before.
  game.scale.on(Phaser.Scale.Events.RESIZE, forget);
  game.events.on(Phaser.Core.Events.VISIBLE, forget);
}

/** Takes note of a frame's draws instead of drawing them. At its end it knows which are new. */
class PictureOnShow {
  readonly #renderer: Renderer;
  readonly #drawElements: Renderer["drawElements"];
  #isNoting = false;
  #draws: Draw[] = [];
  /** What the picture consists of; nothing when it has to be drawn as a whole. */
  #shown: Draw[] | undefined;
  #framesTrusted = 0;
  /** What the engine has put into its buffers, and what of it the graphics card has. */
  readonly #data = new Map<Buffer, Uint8Array>();
  readonly #uploaded = new Map<Buffer, Uint8Array>();
  /** The same for the settings of its programs. */
  readonly #uniforms = new Map<Program, Uniforms>();
  readonly #settled = new Map<Program, Uniforms>();
  readonly #versions = new WeakMap<Texture, number>();

  constructor(renderer: Renderer) {
    this.#renderer = renderer;
    const { drawElements, preRender, postRender, renderNodes, baseDrawingContext } = renderer;
    this.#drawElements = drawElements.bind(renderer);
    renderer.drawElements = (...args) => this.#take(...args);
    renderer.preRender = () => {
      this.#isNoting = !renderer.contextLost;
      this.#draws = [];
      preRender.call(renderer);
    };
    renderer.postRender = () => {
      renderNodes.finishBatch();
      this.#show();
      postRender.call(renderer);
    };
    const clear = baseDrawingContext.clear.bind(baseDrawingContext);
    // A frame begins with it. Here each part that is drawn does.
    baseDrawingContext.clear = (bits) => {
      if (!this.#isNoting) {
        clear(bits);
      }
    };
    this.#watchBuffers();
    this.#watchTextures();
  }

  /** Neither the picture nor what the graphics card was given is taken to be there still. */
  forget(): void {
    this.#shown = undefined;
    this.#uploaded.clear();
    this.#settled.clear();
  }

  #watchBuffers(): void {
    const { prototype } = Phaser.Renderer.WebGL.Wrappers.WebGLBufferWrapper;
    const { update } = prototype;
    const { STATIC_DRAW } = this.#renderer.gl;
    const take = (buffer: Buffer, bytes?: number, offset?: number): void => {
      if (this.#isNoting && bytes && !offset && buffer.bufferUsage !== STATIC_DRAW) {
        this.#data.set(buffer, buffer.viewU8.slice(0, bytes));
      } else {
        this.#stopNoting();
        this.#data.delete(buffer);
        this.#uploaded.delete(buffer);
        update.call(buffer, bytes, offset);
      }
    };
    prototype.update = function (bytes, offset) {
      take(this, bytes, offset);
    };
  }

  /** A text or a film gets new pixels in its old place. */
  #watchTextures(): void {
    const { prototype } = Phaser.Renderer.WebGL.Wrappers.WebGLTextureWrapper;
    const noteChange = (texture: Texture): void => {
      if (this.#draws.some(({ textures }) => textures.includes(texture))) {
        this.#stopNoting();
      }
      this.#versions.set(texture, this.#versionOf(texture) + 1);
    };
    for (const name of ["update", "resize", "destroy"] as const) {
      const method = prototype[name] as (...args: unknown[]) => void;
      Reflect.set(prototype, name, function (this: Texture, ...args: unknown[]) {
        noteChange(this);
        method.apply(this, args);
      });
    }
  }

  #versionOf(texture: Texture): number {
    return this.#versions.get(texture) ?? 0;
  }

  // oxlint-disable-next-line max-params -- the engine's own order
  #take(
    context: Context,
    textures: Texture[],
    program: Program,
    vertexArray: VertexArray,
    count: number,
    offset: number,
    topology?: number,
  ): void {
    const uniforms = this.#takeUniforms(program);
    const { indexBuffer, attributeBufferLayouts } = vertexArray;
    const [{ buffer, layout }, ...others] = attributeBufferLayouts as [(typeof attributeBufferLayouts)[0]];
    const vertexData = this.#data.get(buffer);
    const isPlain = context.useCanvas && others.length === 0 && textures.every(isPicture);
    if (!this.#isNoting || !isPlain || !indexBuffer || !vertexData) {
      this.#stopNoting();
      this.#shown = undefined;
      this.#prepare(program, uniforms, vertexArray, this.#data);
      this.#drawElements(context, textures, program, vertexArray, count, offset, topology);
      return;
    }
    const data = new Map([[buffer, vertexData]]);
    const indexData = this.#data.get(indexBuffer);
    if (indexData) {
      data.set(indexBuffer, indexData);
    }
    const stride = layout.stride;
    const indices = new Uint16Array((indexData ?? indexBuffer.viewU8).buffer, offset, count).slice();
    const first = indices.reduce((least, index) => Math.min(least, index));
    const last = indices.reduce((most, index) => Math.max(most, index));
    const vertices = vertexData.subarray(first * stride, (last + 1) * stride);
    const state = copyState(context);
    this.#draws.push({
      state,
      textures: [...textures],
      versions: textures.map((texture) => this.#versionOf(texture)),
      program,
      uniforms,
      vertexArray,
      data,
      vertices,
      // The same quad may stand elsewhere in the buffer.
      indices: indices.map((index) => index - first),
      count,
      offset,
      topology,
      area: findArea(vertices, stride, context.height, state.scissor.box),
    });
  }

  /** The settings that the next draw with the program has. */
  #takeUniforms(program: Program): Uniforms {
    const known = this.#uniforms.get(program) ?? readUniforms(program);
    const requests = (program.uniformRequests as unknown as { entries: Uniforms }).entries;
    const news = Object.entries(requests).filter(([name, value]) => name in known && !isSameValue(known[name], value));
    const uniforms =
      news.length > 0
        ? { ...known, ...Object.fromEntries(news.map(([name, value]) => [name, copyValue(value)])) }
        : known;
    program.uniformRequests.clear();
    this.#uniforms.set(program, uniforms);
    return uniforms;
  }

  #show(): void {
    if (!this.#isNoting) {
      return;
    }
    this.#isNoting = false;
    const whole = this.#whole();
    let parts = [whole];
    if (this.#shown && this.#framesTrusted < FRAMES_TRUSTED) {
      const changes = joinAreas(findChanges(this.#shown, this.#draws));
      const changed = changes.reduce((sum, area) => sum + sizeOf(area), 0);
      parts = changed > sizeOf(whole) * MOST_IN_PARTS ? parts : changes;
    }
    parts.forEach((part) => this.#draw(part));
    this.#framesTrusted = parts[0] === whole ? 0 : this.#framesTrusted + 1;
    this.#shown = this.#draws;
  }

  /** What has been noted is drawn, and the rest of the frame when it comes. */
  #stopNoting(): void {
    if (this.#isNoting) {
      this.#isNoting = false;
      this.#shown = undefined;
      this.#draw(this.#whole());
      this.#draws = [];
    }
  }

  #whole(): Area {
    const { width, height } = this.#renderer.baseDrawingContext;
    return { left: 0, bottom: 0, right: width, top: height };
  }

  #draw(part: Area): void {
    const { gl, glWrapper, baseDrawingContext } = this.#renderer;
    glWrapper.update(within(part, copyState(baseDrawingContext)) as object);
    gl.clear(baseDrawingContext.autoClear);
    for (const draw of this.#draws) {
      if (sizeOf(overlap(draw.area, part)) > 0) {
        const { textures, program, uniforms, vertexArray, data, count, offset, topology } = draw;
        const state = { value: within(part, draw.state) };
        this.#prepare(program, uniforms, vertexArray, data);
        const context = Object.create(baseDrawingContext, { state }) as Context;
        this.#drawElements(context, textures, program, vertexArray, count, offset, topology);
      }
    }
  }

  /** Gives the graphics card what the program needs, where it has something else. */
  #prepare(program: Program, uniforms: Uniforms, vertexArray: VertexArray, data: Map<Buffer, Uint8Array>): void {
    if (this.#settled.get(program) !== uniforms) {
      this.#settled.set(program, uniforms);
      Object.entries(uniforms).forEach(([name, value]) => program.setUniform(name, value as number));
    }
    const { indexBuffer, attributeBufferLayouts } = vertexArray;
    // An index buffer is bound to its array.
    vertexArray.bind();
    for (const buffer of [...attributeBufferLayouts.map((layout) => layout.buffer), indexBuffer]) {
      const wanted = buffer && data.get(buffer);
      if (wanted && this.#uploaded.get(buffer) !== wanted) {
        this.#uploaded.set(buffer, wanted);
        buffer.bind();
        this.#renderer.gl.bufferData(buffer.bufferType, wanted, buffer.bufferUsage);
        Reflect.set(buffer, "_gpuByteLength", wanted.byteLength);
      }
    }
  }
}

/** And not something that is drawn itself. */
const isPicture = ({ isRenderTexture, pixels }: Texture): boolean =>
  !isRenderTexture && !(pixels instanceof Phaser.Renderer.WebGL.Wrappers.WebGLTextureWrapper);

function readUniforms({ glUniforms }: Program): Uniforms {
  const { entries } = glUniforms as unknown as { entries: Record<string, { value: unknown }> };
  return Object.fromEntries(Object.entries(entries).map(([name, { value }]) => [name, copyValue(value)]));
}

/** The same state, but cut to a part of the picture. */
function within(part: Area, state: Draw["state"]): Draw["state"] {
  const [x, y, width, height] = state.scissor.box as [number, number, number, number];
  const cut = overlap({ left: x, bottom: y, right: x + width, top: y + height }, part);
  return {
    ...state,
    scissor: { enable: true, box: [cut.left, cut.bottom, cut.right - cut.left, cut.top - cut.bottom] },
  };
}
