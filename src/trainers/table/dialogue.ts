/*
 * Maps trainer types to the keys of what they say before and after a battle. The rows give a stem
 * and the number of texts of each kind, and say expands them into full keys; the texts themselves
 * are not held here. The table is built once, when the module loads. It is partial, so a lookup
 * must be ready for a type that has no entry.
 */
import { TrainerType as T } from "../../core/enums/trainer-type";
import type { Messages } from "./paired-dialogue";

/** What somebody says: the first record of a list is for the default variant, the next for the female one. */
export interface Speech extends Messages {
  /** For a pair instead, wherever it stands. */
  isDouble?: boolean;
}

/** The texts that stand under a stem, by their numbers. */
function say(stem: string, encounter: number, victory: number, defeat = 0): Speech {
  // The numbering starts at 1, not 0: for the stem "twins" and the kind "encounter", a count of 3
  // gives dialogue:twins.encounter.1 up to dialogue:twins.encounter.3. A count of 0 gives
  // undefined and not an empty list, so that "no texts of this kind" can be told by a plain check
  // for presence. The counts are not compared with the texts, so they have to be raised and
  // lowered together with them.
  const keys = (kind: string, count: number): string[] | undefined =>
    count > 0 ? Array.from({ length: count }, (_, i) => `dialogue:${stem}.${kind}.${i + 1}`) : undefined;
  // The three properties are present even when a kind has no texts. After say("artist", 1, 1) the
  // defeat count falls back to 0, so defeat is there with the value undefined; test the value, not
  // whether the property exists. The mark for pairs is left out here and is therefore undefined
  // for ordinary speech.
  return {
    encounter: keys("encounter", encounter),
    victory: keys("victory", victory),
    defeat: keys("defeat", defeat),
  };
}

/**
 * Takes the same arguments as say, whose parameter list it borrows, so a change there carries over
 * by itself. The mark is added to a fresh copy. It matters for the position in a list:
 * T.SNOW_WORKER has its pair's speech in second place, where a female variant would otherwise
 * stand, while T.WORKER has it third, after the female one.
 */
const sayTogether = (...row: Parameters<typeof say>): Speech => ({ ...say(...row), isDouble: true });

// oxfmt-ignore
export const trainerTypeDialogue: Partial<Record<T, Speech | Speech[]>> = {
  [T.ACE_TRAINER]:    [say("ace_trainer", 4, 4, 4)],
  [T.ARTIST]:         [say("artist", 1, 1)],
  [T.BACKERS]:        [say("backers", 3, 3)],
  [T.BACKPACKER]:     [say("backpacker", 4, 4)],
  [T.BAKER]:          [say("baker", 1, 1)],
  [T.BEAUTY]:         [say("beauty", 1, 1)],
  [T.BIKER]:          [say("biker", 1, 1)],
  [T.BLACK_BELT]:     [say("black_belt", 2, 2), say("battle_girl", 1, 1)],
  [T.BREEDER]:        [say("breeder", 3, 3, 3), say("breeder_female", 3, 3, 3)],
  [T.CLERK]:          [say("clerk", 3, 3)],
  [T.CYCLIST]:        [say("cyclist", 3, 3)],
  [T.DANCER]:         [say("dancer", 2, 2)],
  [T.DEPOT_AGENT]:    [say("depot_agent", 3, 3)],
  [T.DOCTOR]:         [say("doctor", 2, 2), say("nurse", 2, 2)],
  [T.FIREBREATHER]:   [say("firebreather", 3, 3)],
  [T.FISHERMAN]:      [say("fisherman", 3, 3), say("fisherman_female", 3, 3)],
  [T.GUITARIST]:      [say("guitarist", 1, 1)],
  [T.HARLEQUIN]:      [say("harlequin", 2, 2)],
  [T.HIKER]:          [say("hiker", 2, 2)],
  [T.HOOLIGANS]:      [say("hooligans", 2, 2)],
  [T.HOOPSTER]:       [say("hoopster", 2, 2)],
  [T.INFIELDER]:      [say("infielder", 2, 2)],
  [T.JANITOR]:        [say("janitor", 2, 2)],
  [T.LINEBACKER]:     [say("linebacker", 2, 2)],
  [T.MAID]:           [say("maid", 2, 2)],
  [T.MUSICIAN]:       [say("musician", 2, 2)],
  [T.HEX_MANIAC]:     [say("hex_maniac", 2, 2, 2)],
  [T.NURSERY_AIDE]:   [say("nursery_aide", 2, 2)],
  [T.OFFICER]:        [say("officer", 2, 2)],
  [T.PARASOL_LADY]:   [say("parasol_lady", 1, 1)],
  [T.PILOT]:          [say("pilot", 2, 2)],
  [T.CRITTERFAN]:     [say("critterfan", 3, 3), say("critterfan_female", 3, 3)],
  [T.PRESCHOOLER]:    [say("preschooler", 3, 3), say("preschooler_female", 3, 3)],
  [T.PSYCHIC]:        [say("psychic", 1, 1)],
  [T.RANGER]:         [say("ranger", 2, 2, 2)],
  [T.RICH]:           [say("rich", 2, 2), say("madame", 2, 2)],
  [T.RICH_KID]:       [say("rich_kid", 2, 2), say("lady", 2, 2)],
  [T.ROUGHNECK]:      [say("roughneck", 3, 3)],
  [T.SAILOR]:         [say("sailor", 3, 3)],
  [T.SCIENTIST]:      [say("scientist", 1, 1)],
  [T.SMASHER]:        [say("smasher", 2, 2)],
  [T.SNOW_WORKER]:    [say("snow_worker", 1, 1), sayTogether("snow_worker_double", 1, 1)],
  [T.STRIKER]:        [say("striker", 2, 2)],
  [T.SCHOOL_KID]:     [say("school_kid", 2, 2)],
  [T.SWIMMER]:        [say("swimmer", 3, 3)],
  [T.TWINS]:          [say("twins", 3, 3, 3)],
  [T.VETERAN]:        [say("veteran", 3, 3), say("veteran_female", 3, 3)],
  [T.WAITER]:         [say("waiter", 3, 3), say("waitress", 3, 3)],
  [T.WORKER]:         [say("worker", 1, 1), say("worker_female", 1, 1, 1), sayTogether("worker_double", 1, 1)],
  [T.YOUNGSTER]:      [say("youngster", 13, 13), say("lass", 9, 9)],

  [T.CORVAX_GRUNT]:   [say("corvax_grunt", 5, 5)],
  [T.GARRIT]:         [say("garrit", 3, 3)],
  [T.SYLKA]:          [say("sylka", 3, 3)],
  [T.BROME]:          [say("brome", 3, 3)],
  [T.ODRIK]:          [say("odrik", 3, 3)],
  [T.PYRELLE_GRUNT]:  [say("pyrelle_grunt", 5, 5)],
  [T.TORVIN]:         [say("torvin", 3, 3)],
  [T.EMBRA]:          [say("embra", 3, 3)],
  [T.UNDESSA_GRUNT]:  [say("undessa_grunt", 5, 5)],
  [T.MARLOCK]:        [say("marlock", 3, 3)],
  [T.NERIDA]:         [say("nerida", 3, 3)],
  [T.VOIDRUNE_GRUNT]: [say("voidrune_grunt", 5, 5)],
  [T.NYXELLE]:        [say("nyxelle", 3, 3)],
  [T.VESPERA]:        [say("vespera", 3, 3)],
  [T.ORSIK]:          [say("orsik", 3, 3)],
  [T.VOLTAINE_GRUNT]: [say("voltaine_grunt", 5, 5)],
  [T.AMPERIN]:        [say("amperin", 3, 3)],
  [T.GALVERIC]:       [say("galveric", 3, 3)],
  [T.BLAZERAN_GRUNT]: [say("blazeran_grunt", 5, 5)],
  [T.CINDRA]:         [say("cindra", 3, 3)],
  [T.SCORVIN]:        [say("scorvin", 3, 3)],
  [T.ZEPHREL_GRUNT]:  [say("zephrel_grunt", 5, 5)],
  [T.ZEFFAN]:         [say("zeffan", 3, 3)],
  [T.GRAVIX_GRUNT]:   [say("gravix_grunt", 5, 5)],
  [T.PONDRIC]:        [say("pondric", 3, 3)],
  [T.TRUSTHAL_GRUNT]: [say("trusthal_grunt", 5, 5)],
  [T.FAELYN]:         [say("faelyn", 3, 3)],
  [T.ASTRELLE_GRUNT]: [say("astrelle_grunt", 5, 5)],
  [T.UMBRAN]:         [say("umbran", 2, 2)],
  [T.PYRRIN]:         [say("pyrrin", 2, 2)],
  [T.VENNICK]:        [say("vennick", 2, 2)],
  [T.LUMIRA]:         [say("lumira", 2, 2)],
  [T.BRAWNOR]:        [say("brawnor", 2, 2)],
};
