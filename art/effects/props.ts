import type { Picture } from "../ui/picture";
import { lit } from "./frames";
import { SHAPES } from "./glows";

export const PROPS = { dot: (colors: readonly number[]): Picture => lit(SHAPES.orb, colors) };
export type Prop = keyof typeof PROPS;
