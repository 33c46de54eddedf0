import { DIM, Ink, Kind, type Part, type Sculpt, Skin } from "./sculpt";
import { dot, type V3 } from "./vec";

export interface Camera {
  /** Degrees the creature is turned: 0 faces the viewer, positive turns it to the right of the picture. */
  yaw: number;
  pitch: number;
  scale: number;
  /** Picture position of the creature's origin. */
  x: number;
  y: number;
}

/** What the renderer knows of every pixel before it becomes a colour. */
export interface Layers {
  w: number;
  h: number;
  ink: Int8Array;
  light: Float32Array;
  depth: Float32Array;
  /** 1 where the surface faces the viewer, 0 where it turns away. */
  front: Float32Array;
  group: Int16Array;
  /** 1 where a paint asked for a darker tone: a drawn line, not a shadow. */
  dim: Uint8Array;
}

const LIGHT: V3 = [-0.48, 0.72, 0.5];

/** A part in picture space: x right, y down, z towards the viewer, all in pixels. */
class Seen {
  cx = 0;
  cy = 0;
  cz = 0;
  // Rows of the turn from picture space into the part's own space.
  m00 = 0;
  m01 = 0;
  m02 = 0;
  m10 = 0;
  m11 = 0;
  m12 = 0;
  m20 = 0;
  m21 = 0;
  m22 = 0;
  r0 = 0;
  r1 = 0;
  r2 = 0;
  bx = 0;
  by = 0;
  bz = 0;
  bb = 1;
  round = 0;
  melt = 0;
  x0 = 0;
  x1 = 0;
  y0 = 0;
  y1 = 0;
  z0 = 0;
  z1 = 0;
  outline: Float64Array | null = null;
  /** How far beyond its surface the part can still make a difference. */
  pad = 0;
  /** Where the line of sight that was last tried comes near the part and leaves it. */
  enter = 0;
  leave = 0;

  constructor(readonly part: Part) {}

  /** Whether the line of sight through a pixel comes near the part at all. */
  crosses(px: number, py: number): boolean {
    if (px < this.x0 || px > this.x1) {
      return false;
    }
    this.enter = this.z1;
    this.leave = this.z0;
    const x = px - this.cx;
    const y = py - this.cy;
    if (this.part.kind === Kind.LIMB) {
      const along = (x * this.bx + y * this.by) / (this.bx * this.bx + this.by * this.by || 1);
      const h = along < 0 ? 0 : along > 1 ? 1 : along;
      return (x - this.bx * h) ** 2 + (y - this.by * h) ** 2 < (Math.max(this.r0, this.r1) + this.pad) ** 2;
    }
    if (this.part.kind === Kind.BALL) {
      const a = 1 / (this.r0 + this.pad);
      const b = 1 / (this.r1 + this.pad);
      const c = 1 / (this.r2 + this.pad);
      const u = (this.m00 * x + this.m01 * y) * a;
      const v = (this.m10 * x + this.m11 * y) * b;
      const w = (this.m20 * x + this.m21 * y) * c;
      const square = (this.m02 * a) ** 2 + (this.m12 * b) ** 2 + (this.m22 * c) ** 2;
      const middle = -(u * this.m02 * a + v * this.m12 * b + w * this.m22 * c) / square;
      const half = middle * middle - (u * u + v * v + w * w - 1) / square;
      if (half < 0) {
        return false;
      }
      this.enter = this.cz + middle + Math.sqrt(half);
      this.leave = this.cz + middle - Math.sqrt(half);
    } else if (this.part.kind === Kind.BLADE && Math.abs(this.m22) > 0.2) {
      const plane = this.cz - (this.m20 * x + this.m21 * y) / this.m22;
      const half = (this.r0 + this.pad) / Math.abs(this.m22);
      this.enter = Math.min(this.z1, plane + half);
      this.leave = Math.max(this.z0, plane - half);
    }
    return this.enter > this.leave;
  }

  distance(px: number, py: number, pz: number): number {
    const x = px - this.cx;
    const y = py - this.cy;
    const z = pz - this.cz;
    if (this.part.kind === Kind.LIMB) {
      let h = (x * this.bx + y * this.by + z * this.bz) / this.bb;
      h = h < 0 ? 0 : h > 1 ? 1 : h;
      const dx = x - this.bx * h;
      const dy = y - this.by * h;
      const dz = z - this.bz * h;
      return Math.sqrt(dx * dx + dy * dy + dz * dz) - (this.r0 + (this.r1 - this.r0) * h);
    }
    const u = this.m00 * x + this.m01 * y + this.m02 * z;
    const v = this.m10 * x + this.m11 * y + this.m12 * z;
    const w = this.m20 * x + this.m21 * y + this.m22 * z;
    switch (this.part.kind) {
      case Kind.BALL: {
        const a = u / this.r0;
        const b = v / this.r1;
        const c = w / this.r2;
        const k0 = Math.sqrt(a * a + b * b + c * c);
        const k1 = Math.sqrt((a / this.r0) ** 2 + (b / this.r1) ** 2 + (c / this.r2) ** 2);
        const d = k1 === 0 ? -Math.min(this.r0, this.r1, this.r2) : (k0 * (k0 - 1)) / k1;
        return this.part.cut > -1 ? Math.max(d, this.part.cut * this.r1 - v) : d;
      }
      case Kind.RING: {
        const a = Math.sqrt(u * u + w * w) - this.r0;
        return Math.sqrt(a * a + v * v) - this.r1;
      }
      case Kind.DRUM: {
        const a = Math.sqrt(u * u + w * w);
        const low = this.r0 - this.round;
        const high = this.r2 - this.round;
        const half = this.r1 - this.round;
        const ax = a - Math.min(a, v < 0 ? low : high);
        const ay = Math.abs(v) - half;
        const kx = high - low;
        const ky = 2 * half;
        let t = ((high - a) * kx + (half - v) * ky) / (kx * kx + ky * ky);
        t = t < 0 ? 0 : t > 1 ? 1 : t;
        const bx = a - high + kx * t;
        const by = v - half + ky * t;
        const near = Math.sqrt(Math.min(ax * ax + ay * ay, bx * bx + by * by));
        return (bx < 0 && ay < 0 ? -near : near) - this.round;
      }
      case Kind.BLOCK: {
        const a = Math.abs(u) - this.r0 + this.round;
        const b = Math.abs(v) - this.r1 + this.round;
        const c = Math.abs(w) - this.r2 + this.round;
        const out = Math.sqrt(Math.max(a, 0) ** 2 + Math.max(b, 0) ** 2 + Math.max(c, 0) ** 2);
        return out + Math.min(Math.max(a, b, c), 0) - this.round;
      }
      case Kind.GEM: {
        // A six-sided crystal: pointed at both ends of its long (y) axis.
        const a = Math.abs(u) / this.r0;
        const c = Math.abs(w) / this.r2;
        const side = Math.max(a, a * 0.5 + c * 0.87);
        const k = side + Math.max(0, Math.abs(v) / this.r1 - 0.25) * 1.33 - 1;
        return k * Math.min(this.r0, this.r2) * 0.8;
      }
      default: {
        const o = this.outline!;
        const n = o.length;
        let best = Infinity;
        let inside = false;
        for (let i = 0, j = n - 2; i < n; j = i, i += 2) {
          const ex = o[j] - o[i];
          const ey = o[j + 1] - o[i + 1];
          const wx = u - o[i];
          const wy = v - o[i + 1];
          let t = (wx * ex + wy * ey) / (ex * ex + ey * ey || 1);
          t = t < 0 ? 0 : t > 1 ? 1 : t;
          const bx = wx - ex * t;
          const by = wy - ey * t;
          const q = bx * bx + by * by;
          if (q < best) {
            best = q;
          }
          if (o[i + 1] > v !== o[j + 1] > v && u < ((o[j] - o[i]) * (v - o[i + 1])) / (o[j + 1] - o[i + 1]) + o[i]) {
            inside = !inside;
          }
        }
        const edge = inside ? -Math.sqrt(best) : Math.sqrt(best);
        const thick = this.r0;
        const swell = edge < 0 ? thick * Math.sqrt(Math.min(1, -edge / (thick * 3 + 0.01))) : 0;
        const side = Math.abs(w) - Math.max(0.45, swell);
        return edge > 0 ? Math.max(edge, side) : Math.max(edge, side * 0.75);
      }
    }
  }
}

/** Camera axes in creature space. */
export function cameraAxes(yaw: number, pitch: number): { right: V3; up: V3; out: V3 } {
  const a = (yaw * Math.PI) / 180;
  const b = (pitch * Math.PI) / 180;
  const right: V3 = [Math.cos(a), 0, Math.sin(a)];
  const flat: V3 = [-Math.sin(a), 0, Math.cos(a)];
  const up: V3 = [-flat[0] * Math.sin(b), Math.cos(b), -flat[2] * Math.sin(b)];
  const out: V3 = [flat[0] * Math.cos(b), Math.sin(b), flat[2] * Math.cos(b)];
  return { right, up, out };
}

/** Puts a part into picture space, and into the box that it can touch. */
function project(part: Part, cam: Camera, { right, up, out }: ReturnType<typeof cameraAxes>): Seen {
  const s = cam.scale;
  const q = new Seen(part);
  q.cx = cam.x + dot(part.c, right) * s;
  q.cy = cam.y - dot(part.c, up) * s;
  q.cz = dot(part.c, out) * s;
  q.m00 = dot(part.x, right);
  q.m01 = -dot(part.x, up);
  q.m02 = dot(part.x, out);
  q.m10 = dot(part.y, right);
  q.m11 = -dot(part.y, up);
  q.m12 = dot(part.y, out);
  q.m20 = dot(part.z, right);
  q.m21 = -dot(part.z, up);
  q.m22 = dot(part.z, out);
  q.r0 = part.r[0] * s;
  q.r1 = part.r[1] * s;
  q.r2 = part.r[2] * s;
  q.round = part.round * s;
  q.melt = part.melt * s;
  q.bx = dot(part.b, right) * s;
  q.by = -dot(part.b, up) * s;
  q.bz = dot(part.b, out) * s;
  q.bb = q.bx * q.bx + q.by * q.by + q.bz * q.bz || 1;
  const pad = q.melt * 0.3 + 1;
  q.pad = pad;
  if (part.kind === Kind.LIMB) {
    const r = Math.max(q.r0, q.r1) + pad;
    q.x0 = q.cx + Math.min(0, q.bx) - r;
    q.x1 = q.cx + Math.max(0, q.bx) + r;
    q.y0 = q.cy + Math.min(0, q.by) - r;
    q.y1 = q.cy + Math.max(0, q.by) + r;
    q.z0 = q.cz + Math.min(0, q.bz) - r;
    q.z1 = q.cz + Math.max(0, q.bz) + r;
  } else if (part.kind === Kind.BLADE) {
    q.outline = part.outline!.map((v) => v * s);
    let { x0, x1, y0, y1, z0, z1 } = { x0: 1e9, x1: -1e9, y0: 1e9, y1: -1e9, z0: 1e9, z1: -1e9 };
    for (let i = 0; i < q.outline.length; i += 2) {
      const u = q.outline[i];
      const v = q.outline[i + 1];
      const x = q.cx + q.m00 * u + q.m10 * v;
      const y = q.cy + q.m01 * u + q.m11 * v;
      const z = q.cz + q.m02 * u + q.m12 * v;
      x0 = Math.min(x0, x);
      x1 = Math.max(x1, x);
      y0 = Math.min(y0, y);
      y1 = Math.max(y1, y);
      z0 = Math.min(z0, z);
      z1 = Math.max(z1, z);
    }
    const r = q.r0 + pad;
    q.x0 = x0 - r;
    q.x1 = x1 + r;
    q.y0 = y0 - r;
    q.y1 = y1 + r;
    q.z0 = z0 - r;
    q.z1 = z1 + r;
  } else {
    const round = part.kind === Kind.RING || part.kind === Kind.DRUM;
    const wide = part.kind === Kind.RING ? q.r0 + q.r1 : Math.max(q.r0, q.r2);
    const ext = (a: number, b: number, c: number) =>
      (round
        ? Math.hypot(a, c) * wide + Math.abs(b) * q.r1
        : part.kind === Kind.BALL
          ? Math.hypot(a * q.r0, b * q.r1, c * q.r2)
          : Math.abs(a * q.r0) + Math.abs(b * q.r1) + Math.abs(c * q.r2)) + pad;
    const ex = ext(q.m00, q.m10, q.m20);
    const ey = ext(q.m01, q.m11, q.m21);
    const ez = ext(q.m02, q.m12, q.m22);
    q.x0 = q.cx - ex;
    q.x1 = q.cx + ex;
    q.y0 = q.cy - ey;
    q.y1 = q.cy + ey;
    q.z0 = q.cz - ez;
    q.z1 = q.cz + ez;
  }
  return q;
}

export function render(sculpt: Sculpt, cam: Camera, w: number, h: number): Layers {
  const axes = cameraAxes(cam.yaw, cam.pitch);
  const seen = [...sculpt.parts].sort((a, b) => a.group - b.group).map((part) => project(part, cam, axes));
  const layers: Layers = {
    w,
    h,
    ink: new Int8Array(w * h).fill(-1),
    light: new Float32Array(w * h),
    depth: new Float32Array(w * h).fill(-1e6),
    front: new Float32Array(w * h),
    group: new Int16Array(w * h).fill(-1),
    dim: new Uint8Array(w * h),
  };
  const near: Seen[] = [];
  let hit: Seen | null = null;
  let ahead = 0;

  const field = (x: number, y: number, z: number, marching = false): number => {
    ahead = 1e6;
    let total = 1e6;
    let groupD = 1e6;
    let groupHit: Seen | null = null;
    let hitD = 1e6;
    let group = -1;
    hit = null;
    for (let i = 0; i < near.length; i++) {
      const q = near[i];

      const off = z > q.enter ? z - q.enter : q.leave - z;
      if (off > 0 && marching) {
        // The next step may go as far as where the part begins.
        ahead = z > q.enter && off < ahead ? off : ahead;
        continue;
      }
      const d = q.distance(x, y, z);
      if (q.part.group !== group) {
        if (groupD < total) {
          total = groupD;
          hit = groupHit;
        }
        group = q.part.group;
        groupD = d;
        groupHit = q;
        hitD = d;
        continue;
      }
      const k = q.melt;
      if (k > 0) {
        const e = Math.max(k - Math.abs(groupD - d), 0) / k;
        groupD = Math.min(groupD, d) - e * e * k * 0.25;
      } else if (d < groupD) {
        groupD = d;
      }
      if (d < hitD) {
        hitD = d;
        groupHit = q;
      }
    }
    if (groupD < total) {
      total = groupD;
      hit = groupHit;
    }
    return total;
  };

  for (let py = 0; py < h; py++) {
    const y = py + 0.5;
    const row = seen.filter((q) => y >= q.y0 && y <= q.y1);
    for (let px = 0; px < w; px++) {
      const x = px + 0.5;
      near.length = 0;
      let z0 = 1e6;
      let z1 = -1e6;
      for (let i = 0; i < row.length; i++) {
        const q = row[i];
        if (q.crosses(x, y)) {
          near.push(q);
          if (q.leave < z0) z0 = q.leave;
          if (q.enter > z1) z1 = q.enter;
        }
      }
      if (near.length === 0) {
        continue;
      }
      let z = z1;
      let found = false;
      for (let step = 0; step < 80 && z > z0; step++) {
        const d = field(x, y, z, true);
        if (d < 0.08) {
          found = true;
          break;
        }
        z -= Math.max(Math.min(d * 0.9, ahead + 0.01), 0.2);
      }
      if (!found || !hit) {
        continue;
      }
      const q: Seen = hit;
      const i = py * w + px;
      const e = 0.6;
      const a = field(x + e, y - e, z - e);
      const b = field(x - e, y - e, z + e);
      const c = field(x - e, y + e, z - e);
      const d = field(x + e, y + e, z + e);
      let nx = a - b - c + d;
      let ny = -a - b + c + d;
      let nz = -a + b - c + d;
      const n = Math.sqrt(nx * nx + ny * ny + nz * nz) || 1;
      nx /= n;
      ny /= n;
      nz /= n;
      const tuft = q.part.skin === Skin.FUR && q.part.ink <= Ink.ACCENT ? tuftAt(x - q.cx, cam.scale) : 0;
      layers.light[i] = lightOn(q, nx, ny, nz) + tuft * 0.09 + q.part.light;
      layers.depth[i] = z;
      layers.group[i] = q.part.group;
      layers.front[i] = nz;
      const ink = inkAt(q, x, y - tuft * 0.9, z);
      layers.ink[i] = ink & ~DIM;
      if (ink & DIM) {
        layers.dim[i] = 1;
      }
    }
  }
  castShadows(layers, cam.scale);
  return layers;
}

/** A zigzag from -1 to 1 across the picture; figures as small as icons have no room for it. */
function tuftAt(x: number, scale: number): number {
  return scale < 0.9 ? 0 : Math.abs(((((x / 5) % 1) + 1) % 1) - 0.5) * 4 - 1;
}

/** Darkens what lies just below and behind something else: a chest under a chin, a flank under a wing. */
function castShadows({ w, h, ink, light, depth, group }: Layers, scale: number): void {
  const reach = Math.min(4, Math.round(scale * 2));
  for (let i = w * reach; i < w * h; i++) {
    for (let step = 1; ink[i] >= 0 && step <= reach; step++) {
      const above = i - step * w - (step >> 1);
      if (group[above] !== group[i] && ink[above] !== Ink.GLOW && depth[above] > depth[i] + 1 + step * 0.8) {
        light[i] = Math.min(light[i] - 0.2, 0.2);
        break;
      }
    }
  }
}

/** Directions that hewn stone turns its faces to. */
const FACES: readonly V3[] = Array.from({ length: 26 }, (_, i): V3 => {
  const y = 1 - (2 * (i + 0.5)) / 26;
  const r = Math.sqrt(1 - y * y);
  const a = i * 2.39996 + Math.sin(i * 7.3) * 0.35;
  return [Math.cos(a) * r, y, Math.sin(a) * r];
});

/** How bright a surface is, by what it is made of; the normal is given in picture space. */
function lightOn(q: Seen, nx: number, ny: number, nz: number): number {
  const plain = nx * LIGHT[0] - ny * LIGHT[1] + nz * LIGHT[2];
  switch (q.part.skin) {
    case Skin.STONE: {
      const u = q.m00 * nx + q.m01 * ny + q.m02 * nz;
      const v = q.m10 * nx + q.m11 * ny + q.m12 * nz;
      const w = q.m20 * nx + q.m21 * ny + q.m22 * nz;
      let best = FACES[0];
      let most = -2;
      for (const f of FACES) {
        const d = f[0] * u + f[1] * v + f[2] * w;
        if (d > most) {
          most = d;
          best = f;
        }
      }
      const [a, b, c] = best;
      const x = q.m00 * a + q.m10 * b + q.m20 * c;
      const y = q.m01 * a + q.m11 * b + q.m21 * c;
      const z = q.m02 * a + q.m12 * b + q.m22 * c;
      return plain * 0.25 + (x * LIGHT[0] - y * LIGHT[1] + z * LIGHT[2]) * 0.85;
    }
    case Skin.METAL: {
      // What the surface mirrors: a bright sky, a dark horizon, a pale ground.
      const up = -2 * nz * ny + nx * -0.25;
      const sky = up > 0.62 ? 1.05 : up > 0.2 ? 0.8 : up > -0.1 ? 0.15 : up > -0.6 ? 0.5 : 0.9;
      return plain * 0.62 + sky * 0.45;
    }
    case Skin.GLOSS: {
      const hx = LIGHT[0];
      const hy = -LIGHT[1];
      const hz = LIGHT[2] + 1;
      const h = (nx * hx + ny * hy + nz * hz) / Math.hypot(hx, hy, hz);
      // Light also comes through from behind at the lower rim.
      const rim = nz < 0.45 && plain < 0.1 ? 0.35 : 0;
      return h > 0.965 ? 1.2 : Math.min(plain * 0.9, 0.85) + rim;
    }
    default:
      // Only what is hard and smooth has a shine.
      return Math.min(plain, 0.92);
  }
}

function inkAt(q: Seen, px: number, py: number, pz: number): number {
  const { part } = q;
  if (!part.paint) {
    return part.ink;
  }
  const x = px - q.cx;
  const y = py - q.cy;
  const z = pz - q.cz;
  const u = q.m00 * x + q.m01 * y + q.m02 * z;
  const v = q.m10 * x + q.m11 * y + q.m12 * z;
  const w = q.m20 * x + q.m21 * y + q.m22 * z;
  if (part.kind === Kind.LIMB) {
    const h = (x * q.bx + y * q.by + z * q.bz) / q.bb;
    const r = Math.max(q.r0, q.r1, 0.01);
    // Sides are measured from the limb's middle line.
    const mx = q.bx * h;
    const my = q.by * h;
    const mz = q.bz * h;
    return (
      part.paint(
        (u - q.m00 * mx - q.m01 * my - q.m02 * mz) / r,
        (v - q.m10 * mx - q.m11 * my - q.m12 * mz) / r,
        h * 2 - 1,
        (w - q.m20 * mx - q.m21 * my - q.m22 * mz) / r,
      ) ?? part.ink
    );
  }
  if (part.kind === Kind.BLADE) {
    return part.paint(u / q.r1, v / q.r1, w / q.r0, 0) ?? part.ink;
  }
  return part.paint(u / q.r0, v / q.r1, w / q.r2, 0) ?? part.ink;
}
