import type Phaser from "phaser";
import { type Area, overlap } from "./areas";

type Wrappers = typeof Phaser.Renderer.WebGL.Wrappers;
export type Context = Phaser.Renderer.WebGL.DrawingContext;
export type Buffer = InstanceType<Wrappers["WebGLBufferWrapper"]>;
export type Program = InstanceType<Wrappers["WebGLProgramWrapper"]>;
export type Texture = InstanceType<Wrappers["WebGLTextureWrapper"]>;
export type VertexArray = InstanceType<Wrappers["WebGLVAOWrapper"]>;
export type Uniforms = Record<string, unknown>;

/** One call to the graphics card, with all that decides what it shows. */
export interface Draw {
  state: State;
  textures: Texture[];
  /** How often the pixels of each had changed. */
  versions: number[];
  program: Program;
  uniforms: Uniforms;
  vertexArray: VertexArray;
  /** What the buffers held. */
  data: Map<Buffer, Uint8Array>;
  /** The part of it that is drawn. */
  vertices: Uint8Array;
  indices: Uint16Array;
  count: number;
  offset: number;
  topology: number | undefined;
  /** Nothing outside is touched. */
  area: Area;
}

/** How the context mixes and cuts what is drawn. */
interface State {
  bindings: object;
  blend: { enabled: boolean; equation: number[]; func: number[]; color?: number[] };
  colorClearValue: number[];
  colorWritemask: boolean[];
  scissor: { enable: true; box: number[] };
  stencil: { enabled: boolean };
  viewport: number[];
}

/** The engine goes on changing its own. */
export function copyState(context: Context): State {
  const { bindings, blend, colorClearValue, colorWritemask, scissor, stencil, viewport } =
    context.state as unknown as State;
  return {
    bindings,
    blend: { ...blend },
    colorClearValue,
    colorWritemask,
    scissor: { enable: true, box: scissor.enable ? scissor.box : [0, 0, context.width, context.height] },
    stencil,
    viewport,
  };
}

export const copyValue = (value: unknown): unknown => (isList(value) ? value.slice() : value);

/** So many draws may come or go in one place; with more, all that follow count as changed. */
const MOST_SKIPPED = 80;

/** The areas of all draws that are not in both frames, or not in the same order. Everywhere else the picture stays. */
export function findChanges(before: readonly Draw[], after: readonly Draw[]): Area[] {
  const changes: Area[] = [];
  let [i, j] = [0, 0];
  while (i < before.length || j < after.length) {
    const [gone, come] = findNextAlike(before, i, after, j);
    changes.push(...[...before.slice(i, i + gone), ...after.slice(j, j + come)].map(({ area }) => area));
    i += gone + 1;
    j += come + 1;
  }
  return changes;
}

function findNextAlike(before: readonly Draw[], i: number, after: readonly Draw[], j: number): [number, number] {
  for (let skipped = 0; skipped <= MOST_SKIPPED; skipped++) {
    for (let gone = 0; gone <= skipped; gone++) {
      const [one, other] = [before[i + gone], after[j + skipped - gone]];
      if (one && other && isSameDraw(one, other)) {
        return [gone, skipped - gone];
      }
    }
  }
  return [before.length - i, after.length - j];
}

function isSameDraw(one: Draw, other: Draw): boolean {
  return (
    one.program === other.program &&
    one.vertexArray === other.vertexArray &&
    one.topology === other.topology &&
    isSameList(one.textures, other.textures) &&
    isSameList(one.versions, other.versions) &&
    isSameList(one.vertices, other.vertices) &&
    isSameList(one.indices, other.indices) &&
    isSameState(one.state, other.state) &&
    isSameUniforms(one.uniforms, other.uniforms)
  );
}

const isSameState = (one: State, other: State): boolean =>
  one.blend.enabled === other.blend.enabled &&
  one.stencil.enabled === other.stencil.enabled &&
  isSameList(one.blend.equation, other.blend.equation) &&
  isSameList(one.blend.func, other.blend.func) &&
  isSameList(one.blend.color ?? [], other.blend.color ?? []) &&
  isSameList(one.colorWritemask, other.colorWritemask) &&
  isSameList(one.scissor.box, other.scissor.box) &&
  isSameList(one.viewport, other.viewport);

export const isSameUniforms = (one: Uniforms, other: Uniforms): boolean =>
  one === other || Object.keys(one).every((name) => isSameValue(one[name], other[name]));

export const isSameValue = (one: unknown, other: unknown): boolean =>
  one === other || (isList(one) && isList(other) && isSameList(one, other));

type List = ArrayLike<unknown> & { slice(): unknown };

const isList = (value: unknown): value is List => Array.isArray(value) || ArrayBuffer.isView(value);

function isSameList(one: ArrayLike<unknown>, other: ArrayLike<unknown>): boolean {
  if (one.length !== other.length) {
    return false;
  }
  for (let i = 0; i < one.length; i++) {
    if (one[i] !== other[i]) {
      return false;
    }
  }
  return true;
}

/** Within the scissor's box, and a pixel around the corners for what is rounded up. Each vertex begins with its place. */
export function findArea(vertices: Uint8Array, stride: number, height: number, scissor: number[]): Area {
  const [left, bottom, width, heightCut] = scissor as [number, number, number, number];
  const cut: Area = { left, bottom, right: left + width, top: bottom + heightCut };
  const numbers = new Float32Array(vertices.buffer, vertices.byteOffset, vertices.byteLength / 4);
  const area: Area = { left: Infinity, bottom: Infinity, right: -Infinity, top: -Infinity };
  for (let i = 0; i < numbers.length; i += stride / 4) {
    const [x, y] = [numbers[i]!, height - numbers[i + 1]!];
    if (!Number.isFinite(x + y)) {
      return cut;
    }
    area.left = Math.min(area.left, Math.floor(x) - 1);
    area.right = Math.max(area.right, Math.ceil(x) + 1);
    area.bottom = Math.min(area.bottom, Math.floor(y) - 1);
    area.top = Math.max(area.top, Math.ceil(y) + 1);
  }
  return overlap(area, cut);
}
