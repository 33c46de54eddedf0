import { SpeciesWildEvolutionDelay as D } from "../../../core/enums/creature";
import { EvolutionItem as I } from "../../../core/enums/evolution-item";
import { SpeciesId as S } from "../../../core/enums/species-id";
import {
  CaughtEvolutionCondition,
  FriendshipTimeOfDayEvolutionCondition,
  gulongEvolutionCondition,
  yuanguiEvolutionCondition,
} from "../conditions";
import { NIGHT } from "../common-conditions";
import type { EvolutionRow } from "../row";

// oxfmt-ignore
export const relatives: EvolutionRow[] = [
  [S.PALUMI_WELLIT,      S.PALUMI_GAITERN,     24],
  [S.PALUMI_DUCKWEE,     S.PALUMI_PONDRAKE,    26],
  [S.PALUMI_DOILIT,      S.PALUMI_CROCHELLE,   20],
  [S.PALUMI_TAMBLIN,     S.PALUMI_BUSKARD,     28, null,            NIGHT],
  [S.PALUMI_RUSTLE,      S.PALUMI_AUTUMNULL,   24],
  [S.PALUMI_COBBLIN,     S.PALUMI_DRYSTAN,     22],
  [S.PALUMI_DRYSTAN,     S.PALUMI_CASTELLORN,   1, I.TIDE_SHARD,    null,                                           D.VERY_LONG],
  [S.PALUMI_HORNIT,      S.PALUMI_FANFARROW,   23],
  [S.WENDMOOR_TAMBLIN,   S.PANDEMONE,           1, I.COPPER_COIL,   null,                                           D.LONG],
  [S.WENDMOOR_LODGIT,    S.WENDMOOR_TAVERNAIL, 18],
  [S.WENDMOOR_CHURNIT,   S.WENDMOOR_BUTTERRAM, 26],
  [S.WENDMOOR_STEEPIT,   S.WENDMOOR_SAMOVANE,   1, I.GILDED_KETTLE, null,                                           D.LONG],
  [S.WENDMOOR_FORBRELLA, S.SHARBRELLA,         30, null,            new CaughtEvolutionCondition(S.DRIBBULE)],
  [S.WENDMOOR_FOGHOLM,   S.PIPETUSK,           35],
  [S.WENDMOOR_DAWDLIN,   S.WENDMOOR_SIESTUARY,  1, I.TIDE_SHARD,    null,                                           D.LONG],
  [S.WENDMOOR_ROBLET,    S.WENDMOOR_RUDDOCH,    1, null,            new FriendshipTimeOfDayEvolutionCondition(120, "day"), D.LONG],
  [S.WENDMOOR_BINLAMB,   S.WENDMOOR_MUCKRAM,    1, I.COPPER_COIL,   null,                                           D.LONG],
  [S.WENDMOOR_DIALTON,   S.WENDMOOR_DEADLINE,   1, I.LINKING_CORD,  null,                                           D.LONG],
  [S.WENDMOOR_QUILLET,   S.KNIGHTLE,            1, I.BLESSED_MAIL,  null,                                           D.LONG],
  [S.KORVANNE_KILNIT,    S.KORVANNE_CERAMOOSE,  1, I.EMBER_SHARD,   null,                                           D.LONG],
  [S.KORVANNE_TINGLIT,   S.KORVANNE_VOLTRIP,    1, I.LINKING_CORD,  null,                                           D.LONG],
  [S.KORVANNE_OCHRIT,    S.KORVANNE_OCHRISON,  28],
  [S.KORVANNE_SULPHIT,   S.KORVANNE_BRIMSTOAD, 29],
  [S.KORVANNE_THAWLET,   S.KORVANNE_LATEMMOTH, 26],
  [S.WIMBLES,            S.LIEGUI,             88],
  [S.WIMBLES,            S.YUANGUI,            88, null,            new yuanguiEvolutionCondition()],
  [S.WIMBLES,            S.GULONG,             88, null,            new gulongEvolutionCondition()],
];
