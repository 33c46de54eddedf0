import Phaser from "phaser";

/** Repeating one of these changes nothing, so that a frame made of them alone can be left out when it is the last one. */
const REPEATABLE =
  /^(clear|draw(Arrays|Elements)|uniform\w+|(en|dis)able|useProgram|activeTexture|bind(Buffer|Framebuffer|Texture|VertexArray)|buffer(Sub)?Data|(clear|blend)Color|colorMask|blend(Func|Equation)Separate|scissor|viewport|clearStencil|stencil(Func|Mask|Op))$/;

/** Fill or read what others have set. A buffer is filled anew before it is drawn. */
const SETS_NOTHING = /^(clear|draw\w+|buffer\w+)$/;

const ASKS = /^(get|is|check)[A-Z]/;

type Method = (...args: unknown[]) => unknown;
type Context = Record<string, Method>;

interface Call {
  name: string;
  args: unknown[];
}

/**
 * Draws only what differs from the picture on show: creatures move a few times a second, and the battle stands still in most
 * frames between. Without a graphics card, drawing is most of what a frame costs; on a phone it is the battery.
 */
export function skipStillFrames(game: Phaser.Game): void {
  const renderer = game.renderer as Phaser.Renderer.WebGL.WebGLRenderer | null;
  if (!renderer) {
    return;
  }
  const frames = new StillFrames(renderer.gl as unknown as Context);
  // The engine has looked these up already.
  for (const setter of Object.values<{ set: unknown; setV: unknown }>(renderer.shaderSetters.constants)) {
    setter.set = frames.context[(setter.set as Method).name];
    setter.setV = frames.context[(setter.setV as Method).name];
  }
  const { preRender, postRender } = renderer;
  renderer.preRender = () => {
    frames.begin();
    preRender.call(renderer);
  };
  renderer.postRender = () => {
    postRender.call(renderer);
    frames.end();
  };
  const redraw = (): void => frames.redraw();
  game.scale.on(Phaser.Scale.Events.RESIZE, redraw);
  game.events.on(Phaser.Core.Events.VISIBLE, redraw);
  renderer.once(Phaser.Renderer.Events.LOSE_WEBGL, () => frames.stop());
}

/** Holds a frame's calls back for as long as they are the last frame's. */
export class StillFrames {
  readonly context: Context;
  /** The context's own ways of doing what goes through here. */
  readonly #methods = new Map<string, Method>();
  /** What the last frame consisted of, and this one up to `#length`. */
  readonly #calls: Call[] = [];
  #length = 0;
  #isDrawing = false;
  #isHeld = false;
  #mustDraw = true;
  #isStopped = false;
  /** The call that last set each thing, and the one that had set it before this frame. */
  readonly #state = new Map<unknown, Call>();
  readonly #stateBefore = new Map<unknown, Call | undefined>();

  /** From now on every call on the context goes through here. */
  constructor(context: Context) {
    this.context = context;
    const prototype = Object.getPrototypeOf(context) as Context;
    for (const name in context) {
      if (typeof context[name] !== "function" || ASKS.test(name)) {
        continue;
      }
      const own = Object.hasOwn(context, name) ? context[name] : undefined;
      const act: Method = (...args) => Reflect.apply(own ?? prototype[name]!, context, args);
      this.#methods.set(name, act);
      context[name] = REPEATABLE.test(name)
        ? (...args) => this.#take(name, args)
        : (...args) => {
            // A picture that is taken in may look different from now on.
            this.redraw();
            return act(...args);
          };
    }
  }

  begin(): void {
    this.#isHeld = !this.#mustDraw && !this.#isStopped;
    this.#mustDraw = false;
    this.#isDrawing = true;
    this.#length = 0;
    this.#stateBefore.clear();
  }

  end(): void {
    if (this.#isHeld && this.#length < this.#calls.length) {
      this.#release();
    }
    // What comes between frames must not bring this one back.
    this.#isHeld = false;
    this.#isDrawing = false;
    this.#calls.length = this.#length;
    // The same calls show the same picture only if they start from the same state.
    for (const [key, call] of this.#stateBefore) {
      this.#mustDraw ||= !call || !isSame(call, this.#state.get(key)!);
    }
  }

  /** The next frame is drawn in any case, and this one if it has begun. */
  redraw(): void {
    this.#release();
    this.#mustDraw = true;
  }

  stop(): void {
    this.redraw();
    this.#isStopped = true;
  }

  #take(name: string, args: unknown[]): void {
    const call = { name, args };
    if (!this.#isDrawing) {
      this.#mustDraw = true;
      this.#act({ name, args: args.map(copy) });
      return;
    }
    const last = this.#calls[this.#length];
    const isLast = !!last && isSame(last, call);
    if (!isLast) {
      this.#release();
      this.#calls[this.#length] = { name, args: args.map(copy) };
    }
    this.#length++;
    if (!this.#isHeld) {
      this.#act(this.#calls[this.#length - 1]!);
    }
  }

  #release(): void {
    if (this.#isHeld) {
      this.#isHeld = false;
      this.#calls.slice(0, this.#length).forEach((call) => this.#act(call));
    }
  }

  #act(call: Call): void {
    const { name, args } = call;
    if (!SETS_NOTHING.test(name)) {
      const key = this.#whatIsSet(name, args);
      if (this.#isDrawing && !this.#stateBefore.has(key)) {
        this.#stateBefore.set(key, this.#state.get(key));
      }
      this.#state.set(key, call);
    }
    this.#methods.get(name)!(...args);
  }

  #whatIsSet(name: string, args: unknown[]): unknown {
    if (name.startsWith("uniform")) {
      return args[0];
    }
    if (name === "enable" || name === "disable") {
      return args[0];
    }
    if (name === "bindTexture") {
      return `${name} ${this.#state.get("activeTexture")?.args[0]} ${args[0]}`;
    }
    if (name === "bindBuffer" && args[0] === 0x8893) {
      // Each vertex array has an index buffer of its own.
      return this.#state.get("bindVertexArray")?.args[0] ?? name;
    }
    return name === "bindBuffer" || name === "bindFramebuffer" ? `${name} ${args[0]}` : name;
  }
}

/** The engine fills the same arrays again and again. */
function copy(value: unknown): unknown {
  if (value instanceof ArrayBuffer) {
    return new Uint8Array(value).slice();
  }
  return Array.isArray(value) || ArrayBuffer.isView(value) ? (value as Uint8Array).slice() : value;
}

function isSame(one: Call, other: Call): boolean {
  return (
    one.name === other.name &&
    one.args.length === other.args.length &&
    one.args.every((value, i) => value === other.args[i] || hasSameContent(value, other.args[i]))
  );
}

function hasSameContent(one: unknown, other: unknown): boolean {
  const [list, otherList] = [one, other].map((value) =>
    value instanceof ArrayBuffer ? new Uint8Array(value) : value,
  ) as [Uint8Array, Uint8Array];
  if (!isList(list) || !isList(otherList) || list.length !== otherList.length) {
    return false;
  }
  for (let i = 0; i < list.length; i++) {
    if (list[i] !== otherList[i]) {
      return false;
    }
  }
  return true;
}

const isList = (value: unknown): boolean => Array.isArray(value) || ArrayBuffer.isView(value);
