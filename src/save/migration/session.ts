import { CustomCritterData } from "../../field/custom-critter-data";
import type { CritterData } from "../critter-data";
import type { CritterType, Nature } from "../../core/enums/creature";
import type { ModifierData } from "../records/modifier-data";
import type { SessionSaveData } from "../records/session-save-data";
import { VersionConverter } from "./version-converter";

class SessionVersionConverter extends VersionConverter<SessionSaveData> {
  protected override readonly steps = [
    {
      applies: (minor: number, patch: number) => minor === 0 && patch <= 5,
      migrators: [migrateModifiers, migrateCustomCritterDataAndNatureOverrides],
    },
    { applies: (minor: number) => minor < 7, migrators: [migrateLucara] },
  ];

  override applyStaticPreprocessors(session: SessionSaveData): void {
    session.money = Math.floor(session.money);
  }
}

const NEW_CLASS_NAMES: Record<string, string> = {
  CritterBaseStatModifier: "BaseStatModifier",
  CritterResetNegativeStatStageModifier: "ResetNegativeStatStageModifier",
};

const LURE_WAVES: Record<string, number> = { MAX_LURE: 30, SUPER_LURE: 15 };

function migrateModifiers({ modifiers, enemyModifiers }: SessionSaveData): void {
  for (const item of [...modifiers, ...enemyModifiers]) {
    item.className = NEW_CLASS_NAMES[item.className] ?? item.className;
  }
  for (const item of modifiers) {
    if (item.className === "TempBattleStatBoosterModifier") {
      migrateBooster(item);
    } else if (item.className === "DoubleBattleChanceBoosterModifier" && item.args.length === 1) {
      const waves = LURE_WAVES[item.typeId] ?? 10;
      item.args = [waves, Math.min(item.args[0] as number, waves)];
    }
  }
}

function migrateBooster(item: ModifierData): void {
  const wavesLeft = Math.min(item.args[1] as number, 5);
  if (item.typeId === "DIRE_HIT") {
    item.className = "TempCritBoosterModifier";
    item.typePregenArgs = [];
    item.args = [5, wavesLeft];
    return;
  }
  const stat = (item.typePregenArgs![0] as number) + 1;
  item.className = "TempStatStageBoosterModifier";
  item.typeId = "TEMP_STAT_STAGE_BOOSTER";
  item.typePregenArgs![0] = stat;
  item.args = [stat, 5, wavesLeft];
}

/** Fields that a member of an early save may have. */
interface EarlyCritter {
  mysteryEncounterCritterData?: Partial<CustomCritterData> | null;
  fusionMysteryEncounterCritterData?: Partial<CustomCritterData> | null;
  natureOverride?: Nature | -1;
}

function migrateCustomCritterDataAndNatureOverrides({ party }: SessionSaveData): void {
  for (const member of party as (CritterData & EarlyCritter)[]) {
    if (member.mysteryEncounterCritterData) {
      member.customCritterData = new CustomCritterData(member.mysteryEncounterCritterData);
      member.mysteryEncounterCritterData = null;
    }
    if (member.fusionMysteryEncounterCritterData) {
      member.fusionCustomCritterData = new CustomCritterData(member.fusionMysteryEncounterCritterData);
      member.fusionMysteryEncounterCritterData = null;
    }
    member.customCritterData ??= new CustomCritterData();
    if (member.natureOverride !== undefined && member.natureOverride >= 0) {
      member.customCritterData.nature = member.natureOverride as Nature;
      member.natureOverride = -1;
    }
  }
}

/** The type was an item. */
function migrateLucara(session: SessionSaveData): void {
  const sides = [
    ["modifiers", session.party],
    ["enemyModifiers", session.enemyParty],
  ] as const;
  for (const [list, party] of sides) {
    for (const { className, args } of session[list]) {
      const member = className === "LucaralizeModifier" && party.find(({ id }) => id === args[0]);
      if (member) {
        member.lucaraType = args[1] as CritterType;
      }
    }
    session[list] = session[list].filter(({ className }) => className !== "LucaralizeModifier");
  }
}

export function applySessionVersionMigration(session: SessionSaveData): void {
  new SessionVersionConverter().convert(session, session.gameVersion);
}
