import type { TalentId } from "../../core/enums/talent";
import * as eras from "./eras";
import * as fixed from "./fixed";
import { generatedTalents } from "./generated";

const ROWS = [...Object.values({ ...eras, ...fixed }).flat(), ...generatedTalents];

type FiguresOf<Id> = Extract<(typeof ROWS)[number], { id: Id }>["effectValue"];

/** What a talent's row says, for the code that makes it so. */
export function figuresOf<Id extends TalentId>(id: Id): FiguresOf<Id> {
  return ROWS.find((row) => row.id === id)!.effectValue as FiguresOf<Id>;
}
