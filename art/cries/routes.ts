import { SpeciesId } from "../../src/core/enums/species-id";
import type { Route } from "../assets";
import { formsOf, withForm } from "../creature/cast/forms";
import { CAST } from "../creature/cast/index";
import { cry } from "../sound/cry";
import { toMp3 } from "../sound/mp3";

// Cries stand apart from the other sounds, or each new creature would have all music composed again.

/** Forms with a voice of their own; all others call like the creature they belong to. */
const VOICED = new Set(
  (
    "mega mega-x mega-y colossize colossize-single colossize-rapid white black therian sky gorging gulping no-ice hangry " +
    "crowned aeonize four droopy stretchy hero roaming complete 10-complete 10 10-pc super unbound pau pompom sensu dusk " +
    "midnight school dawn-wings dusk-mane ultra"
  ).split(" "),
);

/** Regional creatures call like their national kin, but for three that are nobody's kin. */
const OWN_VOICE = new Set([SpeciesId.ETERNAL_LISETTE, SpeciesId.WENDMOOR_DAWDLIN, SpeciesId.BLOODMOON_GORVATH]);

/** Forms that sound like themselves but look like another, so that the pictures know nothing of them. */
const UNSEEN: Readonly<Record<number, readonly string[]>> = { [SpeciesId.CELLARCH]: ["10-pc", "10-complete"] };

export const routes: readonly Route[] = [
  [
    /^audio\/cry\/(\d+)(?:-([\w-]+))?\.m4a$/,
    (id, form = "") => {
      const sp = CAST.get(Number(id));
      return sp && (form === "" || VOICED.has(form)) ? toMp3(cry(form ? withForm(sp, form) : sp), 32) : undefined;
    },
  ],
];

export const paths = (): string[] =>
  [...CAST.keys()]
    .filter((id) => id < 2000 || OWN_VOICE.has(id))
    .flatMap((id) =>
      ["", ...[...formsOf(id), ...(UNSEEN[id] ?? [])].filter((form) => VOICED.has(form)).map((form) => `-${form}`)].map(
        (form) => `audio/cry/${id}${form}.m4a`,
      ),
    );
