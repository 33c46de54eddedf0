import { expect, test } from "vitest";
import { StillFrames } from "../../src/core/rendering/still-frames";

/** As much of a graphics context as a frame needs; it notes what reaches it. */
function createContext() {
  const drawn: unknown[] = [];
  const note =
    (name: string) =>
    (...args: unknown[]): void =>
      void drawn.push([name, ...args.map((value) => (ArrayBuffer.isView(value) ? [...(value as Uint8Array)] : value))]);
  const names = ["clear", "bindTexture", "uniform1f", "bufferData", "drawElements", "texImage2D", "getParameter"];
  const gl = Object.create(Object.fromEntries(names.map((name) => [name, note(name)])));
  return { gl: gl as Record<string, (...args: unknown[]) => unknown>, takeDrawn: () => drawn.splice(0) };
}

function playFrames() {
  const { gl, takeDrawn } = createContext();
  const frames = new StillFrames(gl);
  const corners = new Uint8Array(2);
  const draw = (corner: number, ...textures: string[]): unknown[] => {
    frames.begin();
    gl.clear!(1);
    for (const texture of textures) {
      gl.bindTexture!(1, texture);
      corners[0] = corner;
      gl.bufferData!(1, corners);
      gl.drawElements!(4);
    }
    frames.end();
    return takeDrawn();
  };
  return { gl, draw };
}

test("a frame is drawn once, and again as a whole when anything in it has changed", () => {
  const { draw } = playFrames();
  const first = draw(7, "sky", "sprite");
  draw(7, "sky", "sprite");
  expect(draw(7, "sky", "sprite")).toEqual([]);
  expect(draw(7, "sky", "sprite")).toEqual([]);
  const moved = draw(8, "sky", "sprite");
  expect(moved).toHaveLength(first.length);
  expect(moved).toContainEqual(["bufferData", 1, [8, 0]]);
  expect(draw(8, "sky", "sprite")).toEqual([]);
  expect(draw(8, "sky")).toHaveLength(4);
});

test("a picture that was taken in or a setting that was changed between frames is seen in the next", () => {
  const { gl, draw } = playFrames();
  for (const change of [() => gl.texImage2D!(1, "other pixels"), () => gl.uniform1f!("light", 0.5)]) {
    draw(7, "sky");
    draw(7, "sky");
    expect(draw(7, "sky")).toEqual([]);
    change();
    expect(draw(7, "sky")).toContainEqual(["drawElements", 4]);
  }
});

test("pixels that come after a frame was left out go into the picture they are for", () => {
  const { gl, takeDrawn } = createContext();
  const frames = new StillFrames(gl);
  for (let i = 0; i < 4; i++) {
    frames.begin();
    gl.bindTexture!(1, "sky");
    gl.drawElements!(4);
    frames.end();
  }
  takeDrawn();
  gl.bindTexture!(1, "sprite");
  gl.texImage2D!("the sprite's pixels");
  expect(takeDrawn()).toEqual([
    ["bindTexture", 1, "sprite"],
    ["texImage2D", "the sprite's pixels"],
  ]);
});

test("the same calls are drawn when they start from another state", () => {
  const { gl, takeDrawn } = createContext();
  const frames = new StillFrames(gl);
  const draw = (...calls: [string, ...unknown[]][]): number => {
    frames.begin();
    calls.forEach(([name, ...args]) => gl[name]!(...args));
    frames.end();
    return takeDrawn().length;
  };
  draw(["bindTexture", 1, "sky"], ["drawElements", 4]);
  // The engine leaves out a call that would change nothing: here the first picture is the sky, and then the sprite.
  const frame: [string, ...unknown[]][] = [
    ["drawElements", 4],
    ["bindTexture", 1, "sprite"],
    ["drawElements", 4],
  ];
  expect([draw(...frame), draw(...frame), draw(...frame)]).toEqual([3, 3, 0]);
});
