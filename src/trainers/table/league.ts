/*
 * Builds the configs of gym leaders and elite from two tables grouped by region. A row holds what
 * belongs to one trainer, the region what its people share. For each row the type leads by its
 * enum name to the signature species, the init call takes these with sex and specialty, and
 * setTheme then puts the region's music on the same config. Leaders who fight in pairs go through
 * setPair last. No config exists until one of the two exported functions is called, and each call
 * builds new ones.
 */
import { CritterType as TYPE } from "../../core/enums/creature";
import { TrainerType as T } from "../../core/enums/trainer-type";
import { setPair } from "../config/presets";
import { type SpeciesList, TrainerConfig } from "../trainer-config";
import { signatureSpecies } from "./signature-species";

/**
 * The row is a parameter because leaders and elite differ in their fourth cell. Only
 * createGymLeaders reads isEager; an elite row names its own slot instead.
 */
interface Region<Row> {
  /** Most regions keep it for players who hear the music of all regions. */
  theme: string;
  /**
   * Where it is set, the theme goes into both the battle music and the mixed music; where it is
   * left out, only the mixed music changes.
   */
  isThemeForAll?: true;
  /** Lets the last creature lucaralize from the first wave on. */
  isEager?: true;
  /**
   * Configs come out in this order, region after region, so moving a row moves its trainer in the
   * result.
   */
  people: Row[];
}
/**
 * A pair has to be written in both rows, since a row changes its own config alone: HELION names
 * SELINE and SELINE names HELION.
 */
type LeaderRow = [type: T, sex: typeof HE | typeof SHE, specialty: TYPE, pairedWith?: T];
/**
 * The slot is handed on as it stands, 3 for ASHBURN and 5 for DUNELLA; a row without it passes
 * undefined.
 */
type EliteRow = [type: T, sex: typeof HE | typeof SHE, specialty: TYPE, lucaraSlot?: number];
/**
 * Without "as const" both would be plain strings, and a row could hold any text as its sex. The
 * tables below read the values while the module loads, so this line has to stand above them.
 */
const [HE, SHE] = ["he", "she"] as const;

// oxfmt-ignore
const LEADERS: Region<LeaderRow>[] = [
  { theme: "battle_brenlow_gym", isThemeForAll: true, people: [
    [T.ROSTAN,    HE,  TYPE.ROCK],
    [T.MERILLE,   SHE, TYPE.WATER],
    [T.FULGAR,    HE,  TYPE.ELECTRIC],
    [T.FLORINE,   SHE, TYPE.GRASS],
    [T.VENORA,    SHE, TYPE.POISON],
    [T.MENDRIC,   HE,  TYPE.PSYCHIC],
    [T.CALDRA,    SHE, TYPE.FIRE],
    [T.MORVAUGHN, HE,  TYPE.DARK],
  ] },
  { theme: "battle_quessa_gym", isThemeForAll: true, people: [
    [T.AVERIC,    HE,  TYPE.FLYING],
    [T.TIMBRIN,   HE,  TYPE.BUG],
    [T.HESTRA,    SHE, TYPE.NORMAL],
    [T.SOLVEN,    HE,  TYPE.GHOST],
    [T.KORDAN,    HE,  TYPE.FIGHTING],
    [T.FERRANE,   SHE, TYPE.STEEL],
    [T.NORVAL,    HE,  TYPE.ICE],
    [T.SERAPHE,   SHE, TYPE.DRAGON],
  ] },
  { theme: "battle_marivel_gym", isThemeForAll: true, people: [
    [T.PETRANE,   SHE, TYPE.ROCK],
    [T.BRANTEC,   HE,  TYPE.FIGHTING],
    [T.OHMAR,     HE,  TYPE.ELECTRIC],
    [T.SCORIA,    SHE, TYPE.FIRE],
    [T.WALDRIC,   HE,  TYPE.NORMAL],
    [T.WYNDRA,    SHE, TYPE.FLYING],
    [T.HELION,    HE,  TYPE.PSYCHIC, T.SELINE],
    [T.SELINE,    SHE, TYPE.PSYCHIC, T.HELION],
    [T.MAROVAN,   HE,  TYPE.WATER],
  ] },
  { theme: "battle_thorvale_gym", isThemeForAll: true, people: [
    [T.GRENNAR,   HE,  TYPE.ROCK],
    [T.VERDINE,   SHE, TYPE.GRASS],
    [T.MAYRETH,   SHE, TYPE.FIGHTING],
    [T.TORRENCE,  HE,  TYPE.WATER],
    [T.PHANELLE,  SHE, TYPE.GHOST],
    [T.ANVIK,     HE,  TYPE.STEEL],
    [T.SNOWENNA,  SHE, TYPE.ICE],
    [T.DYNARD,    HE,  TYPE.ELECTRIC],
  ] },
  { theme: "battle_estrava_gym", people: [
    [T.THYMON,    HE,  TYPE.GRASS],
    [T.PEPPRIC,   HE,  TYPE.FIRE],
    [T.BROOKEN,   HE,  TYPE.WATER],
    [T.LENNIA,    SHE, TYPE.NORMAL],
    [T.MOTHWIN,   HE,  TYPE.BUG],
    [T.ARCELLE,   SHE, TYPE.ELECTRIC],
    [T.LOAMUND,   HE,  TYPE.GROUND],
    [T.AERIDA,    SHE, TYPE.FLYING],
    [T.FROSTAN,   HE,  TYPE.ICE],
    [T.DRAGOMIR,  HE,  TYPE.DRAGON],
    [T.CHERWIN,   HE,  TYPE.NORMAL],
    [T.TOXELLA,   SHE, TYPE.POISON],
    [T.MARWICK,   HE,  TYPE.WATER],
  ] },
  { theme: "battle_lumbria_gym", people: [
    [T.PAPILLIA,  SHE, TYPE.BUG],
    [T.CRAGWELL,  HE,  TYPE.ROCK],
    [T.SPARRA,    SHE, TYPE.FIGHTING],
    [T.HEDGWIN,   HE,  TYPE.GRASS],
    [T.LUMENT,    HE,  TYPE.ELECTRIC],
    [T.ROSAMEL,   SHE, TYPE.FAIRY],
    [T.ORACINE,   SHE, TYPE.PSYCHIC],
    [T.HIVERN,    HE,  TYPE.ICE],
  ] },
  { theme: "battle_wendmoor_gym", people: [
    [T.MEADRIC,   HE,  TYPE.GRASS],
    [T.NAIRELLE,  SHE, TYPE.WATER],
    [T.KILNER,    HE,  TYPE.FIRE],
    [T.GARRANE,   SHE, TYPE.FIGHTING],
    [T.HOLLOWAY,  HE,  TYPE.GHOST],
    [T.GRANNETH,  SHE, TYPE.FAIRY],
    [T.PIXLEY,    HE,  TYPE.FAIRY],
    [T.CAIRNOR,   HE,  TYPE.ROCK],
    [T.HOARETTE,  SHE, TYPE.ICE],
    [T.DUSKIN,    HE,  TYPE.DARK, T.MURIELLE],
    [T.MURIELLE,  SHE, TYPE.DARK, T.DUSKIN],
    [T.WYVERIC,   HE,  TYPE.DRAGON],
  ] },
  { theme: "battle_sarquesa_gym", isEager: true, people: [
    [T.MELISSANE, SHE, TYPE.BUG],
    [T.OLIVANDO,  HE,  TYPE.GRASS],
    [T.TESLINE,   SHE, TYPE.ELECTRIC],
    [T.CALAMAR,   HE,  TYPE.WATER],
    [T.ORDWAY,    HE,  TYPE.NORMAL],
    [T.DIRGELLA,  SHE, TYPE.GHOST],
    [T.AURAMEL,   SHE, TYPE.PSYCHIC],
    [T.SKARNE,    HE,  TYPE.ICE],
  ] },
];

// oxfmt-ignore
const ELITE: Region<EliteRow>[] = [
  { theme: "battle_brenlow_gym", isThemeForAll: true, people: [
    [T.ISOLDINE,       SHE, TYPE.ICE],
    [T.HARGROVE,       HE,  TYPE.FIGHTING],
    [T.MORWENNA,       SHE, TYPE.GHOST],
    [T.VALDREN,        HE,  TYPE.DRAGON],
  ] },
  { theme: "battle_quessa_gym", isThemeForAll: true, people: [
    [T.MINDEVAR,       HE,  TYPE.PSYCHIC],
    [T.VIPERIC,        HE,  TYPE.POISON],
    [T.NOIRETTE,       SHE, TYPE.DARK],
  ] },
  { theme: "battle_marivel_elite", people: [
    [T.SHADWELL,       HE,  TYPE.DARK],
    [T.PHILOMEL,       SHE, TYPE.GHOST],
    [T.WINTRELLE,      SHE, TYPE.ICE],
    [T.SEADRIC,        HE,  TYPE.DRAGON],
  ] },
  { theme: "battle_thorvale_gym", isThemeForAll: true, people: [
    [T.ENTOMAR,        HE,  TYPE.BUG],
    [T.GAEALYN,        SHE, TYPE.GROUND],
    [T.ASHBURN,        HE,  TYPE.FIRE, 3],
    [T.SAGERIC,        HE,  TYPE.PSYCHIC],
  ] },
  { theme: "battle_estrava_elite", people: [
    [T.PENUMBRA,       SHE, TYPE.GHOST],
    [T.STANNOCK,       HE,  TYPE.FIGHTING],
    [T.GAMBRICK,       HE,  TYPE.DARK],
    [T.REVERIE,        SHE, TYPE.PSYCHIC],
  ] },
  { theme: "battle_lumbria_elite", people: [
    [T.FLAMBELLE,      SHE, TYPE.FIRE],
    [T.BISQUARD,       HE,  TYPE.WATER],
    [T.CHEVALARD,      HE,  TYPE.STEEL],
    [T.DRACENA,        SHE, TYPE.DRAGON],
  ] },
  { theme: "battle_palumi_elite", people: [
    [T.MAKOAN,         HE,  TYPE.FIGHTING],
    [T.RIVETON,        HE,  TYPE.STEEL],
    [T.CORALINE,       SHE, TYPE.ROCK],
    [T.SPECTRINE,      SHE, TYPE.GHOST],
    [T.SOARELLE,       SHE, TYPE.FLYING],
  ] },
  { theme: "battle_wendmoor_elite", people: [
    [T.MURIELLE_ELITE, SHE, TYPE.DARK],
    [T.NAIRELLE_ELITE, SHE, TYPE.WATER],
    [T.GARRANE_ELITE,  SHE, TYPE.FIGHTING],
    [T.HOLLOWAY_ELITE, HE,  TYPE.GHOST],
    [T.WYVERIC_ELITE,  HE,  TYPE.DRAGON],
  ] },
  { theme: "battle_sarquesa_elite", people: [
    [T.DUNELLA,        SHE, TYPE.GROUND, 5],
    [T.RIVKINE,        SHE, TYPE.STEEL, 5],
    [T.ORDWAY_ELITE,   HE,  TYPE.FLYING, 5],
    [T.FRESCANO,       HE,  TYPE.DRAGON, 5],
  ] },
  { theme: "battle_fennwold_elite", people: [
    [T.BRAZLIN,        HE,  TYPE.FIRE, 5],
    [T.AMETRINE,       SHE, TYPE.STEEL, 5],
    [T.RIBBONNE,       SHE, TYPE.FAIRY, 5],
    [T.TALWYN,         HE,  TYPE.DRAGON, 5],
  ] },
];

/**
 * A numeric enum also maps a value back to its name, so T[T.ROSTAN] is "ROSTAN", the key looked up
 * here. The exclamation mark only quiets the type checker: a type without an entry gives
 * undefined.
 */
const signatureOf = (type: T): SpeciesList => signatureSpecies[T[type]]!;

/**
 * Region<unknown> accepts the regions of both tables, as the people play no part here.
 */
const setTheme = (config: TrainerConfig, { theme, isThemeForAll }: Region<unknown>): TrainerConfig =>
  (isThemeForAll ? config.setBattleBgm(theme) : config).setMixedBattleBgm(theme);

export const createGymLeaders = (): TrainerConfig[] =>
  LEADERS.flatMap((region) =>
    region.people.map(([type, sex, specialty, partner]) => {
      // For MELISSANE, in the one eager region, this is isForced with slot -1, the last creature;
      // for ROSTAN it is an empty object.
      const lucara = region.isEager ? { isForced: true, slot: -1 } : {};
      const config = new TrainerConfig(type).initForGymLeader(signatureOf(type), sex === HE, specialty, lucara);
      // Changes config in place, which is why the result can be dropped. It follows the init call
      // so that the region has the last word on the music.
      setTheme(config, region);
      // Compared with undefined and not tested for truth, because an enum member may be 0. HELION
      // gets T.SELINE as partner here; ROSTAN has no fourth cell and is returned unpaired.
      return partner === undefined ? config : setPair(config, partner, "gym_leader_double");
    }),
  );

/**
 * The elite have no pairs: the fourth cell means a slot here, not a partner.
 */
export const createEliteFour = (): TrainerConfig[] =>
  ELITE.flatMap((region) =>
    region.people.map(([type, sex, specialty, lucaraSlot]) =>
      setTheme(new TrainerConfig(type).initForEliteFour(signatureOf(type), sex === HE, specialty, lucaraSlot), region),
    ),
  );
