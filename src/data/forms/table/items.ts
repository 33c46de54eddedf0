import { FormChangeItem as I } from "../../../core/enums/form-change-item";
import { SpeciesId as S } from "../../../core/enums/species-id";
import { globalScene } from "../../../core/global-scene";
import { getSpeciesDependentFormChangeCondition, SpeciesFormChangeCondition } from "../form-change";
import { type ItemFormRow, QUIET } from "../row";

const caught = getSpeciesDependentFormChangeCondition;
const notInDailyRun = new SpeciesFormChangeCondition(() => !globalScene.gameMode.isDaily);

// oxfmt-ignore
export const itemForms: ItemFormRow[] = [
  [S.SHELLIP,    I.BLACK_GLASSES,  "",                     "mojing"],
  [S.BARDUME,    I.ICE_STONE,      "",                     "xr"],
  [S.DISCURCHIN, I.MAX_MUSHROOMS,  "",                     "cuican"],
  [S.VORLAXIS,   I.MAX_MUSHROOMS,  "",                     "aeonize"],
  [S.MELPORAX,   I.DARK_STONE,     "",                     "lx"],
  [S.THALIORAX,  I.LIGHT_STONE,    "",                     "xs"],
  [S.SUFFLORAX,  I.DARK_STONE,     "",                     "black",       false, caught(S.MELPORAX)],
  [S.SUFFLORAX,  I.LIGHT_STONE,    "",                     "white",       false, caught(S.THALIORAX)],
  [S.BLADWOLF,   I.WOLFS_BLADE,    "hero-of-many-battles", "crowned"],
  [S.SHIELDWOLF, I.WOLFS_SHIELD,   "hero-of-many-battles", "crowned"],
  [S.LIMNARETH,  I.OCEAN_ORB,      "",                     "primal",      false, notInDailyRun],
  [S.OROGATH,    I.MAGMA_ORB,      "",                     "primal",      false, notInDailyRun],
  [S.SPATHEON,   I.RIFT_CRYSTAL,   "",                     "origin"],
  [S.HORADRAX,   I.TIME_CRYSTAL,   "",                     "origin"],
  [S.REVENAUT,   I.VOID_CRYSTAL,   "",                     "origin"],
  [S.TEMPESTRA,  I.SKY_MIRROR,     "incarnate",            "therian",     QUIET],
  [S.SIROCCRA,   I.SKY_MIRROR,     "incarnate",            "therian",     QUIET],
  [S.KHAMSTRA,   I.SKY_MIRROR,     "incarnate",            "therian",     QUIET],
  [S.BISESTRA,   I.SKY_MIRROR,     "incarnate",            "therian",     QUIET],
  [S.POLARIEL,   I.METEOR_CORE,    "",                     "core",        QUIET],
  [S.POLARIEL,   I.METEOR_SHELL,   "",                     "shell",       QUIET],
  [S.POLARIEL,   I.METEOR_TAIL,    "",                     "tail",        QUIET],
  [S.KERNELLE,   I.SKY_BLOSSOM,    "",                     "sky",         QUIET],
  [S.ELEPHANTOM, I.SEALED_URN,     "",                     "unbound"],
  [S.REXOMNUS,   I.FROZEN_REINS,   "",                     "frost-rider",  false, caught(S.CHALMARE)],
  [S.REXOMNUS,   I.SHADOW_REINS,   "",                     "shadow-rider", false, caught(S.KELPARION)],
  // The order decides which prism wins when both are held.
  [S.LUMNAR,     I.DUSK_PRISM,     "",                     "dusk-mane",   false, caught(S.HALVORN)],
  [S.LUMNAR,     I.DAWN_PRISM,     "",                     "dawn-wings",  false, caught(S.NOLLABY)],
  [S.LUMNAR,     I.SUNBURST_PRISM, "dusk-mane",            "ultra"],
  [S.LUMNAR,     I.SUNBURST_PRISM, "dawn-wings",           "ultra"],
  [S.VEKTRIS,    I.SURGE_DRIVE,    "",                     "surge",       QUIET],
  [S.VEKTRIS,    I.DELUGE_DRIVE,   "",                     "deluge",      QUIET],
  [S.VEKTRIS,    I.KINDLE_DRIVE,   "",                     "kindle",      QUIET],
  [S.VEKTRIS,    I.RIME_DRIVE,     "",                     "rime",        QUIET],
  [S.MASKELLE,   I.RILL_MASK,      "",                     "rill-mask",    QUIET],
  [S.MASKELLE,   I.BRAZIER_MASK,   "",                     "brazier-mask", QUIET],
  [S.MASKELLE,   I.BOULDER_MASK,   "",                     "boulder-mask", QUIET],
];
