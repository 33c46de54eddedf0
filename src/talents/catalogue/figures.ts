import * as eras from "./eras";
import * as fixed from "./fixed";
import { mechanicTalents } from "./generated";

const ROWS = [...Object.values({ ...eras, ...fixed }).flat(), ...mechanicTalents];

type Row = (typeof ROWS)[number];
type FiguresOf<Id> = Extract<Row, { id: Id }>["effectValue"];

/** What a talent's row says, for the code that makes it so. */
export function figuresOf<Id extends Row["id"]>(id: Id): FiguresOf<Id> {
  return ROWS.find((row) => row.id === id)!.effectValue as FiguresOf<Id>;
}
