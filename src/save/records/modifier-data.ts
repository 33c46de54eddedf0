import { type ModifierType, ModifierTypeGenerator } from "../../items/modifier-type";
import { ask } from "../../battle/moments";
import { getModifierTypeFuncById } from "../../items/modifier-types";
import { ModifierTier } from "../../core/enums/item";
import { globalScene } from "../../core/global-scene";
import { modifierClasses, PersistentModifier, type ModifierName } from "../../items/modifier";

/** Early saves name only the class of these. */
const TYPE_OF_CLASS: Record<string, string> = {
  BypassSpeedChanceModifier: "QUICK_CLAW",
  HitHealModifier: "SHELL_BELL",
  TurnHealModifier: "LEFTOVERS",
  SurviveDamageModifier: "FOCUS_BAND",
  FlinchChanceModifier: "KINGS_ROCK",
  CritBoosterModifier: "SCOPE_LENS",
  ContactHeldItemTransferChanceModifier: "GRIP_CLAW",
  CritterMoveAccuracyBoosterModifier: "WIDE_LENS",
  CritterExpBoosterModifier: "LUCKY_EGG",
  CritterFriendshipBoosterModifier: "SOOTHE_BELL",
  CritterInstantReviveModifier: "REVIVER_SEED",
  ResetNegativeStatStageModifier: "WHITE_HERB",
  StackableThickClubModifier: "STACKABLE_THICK_CLUB",
  MegaEvolutionAccessModifier: "MEGA_BRACELET",
  ColossizeAccessModifier: "TOWERIZE_BAND",
  LucaralizeAccessModifier: "LUCARA_ORB",
  CritterHpRestoreModifier: "POTION",
  CritterPpRestoreModifier: "ETHER",
  CritterAllMovePpRestoreModifier: "ELIXIR",
  CritterStatusHealModifier: "FULL_HEAL",
  CritterLevelIncrementModifier: "RARE_CANDY",
  ExpShareModifier: "EXP_SHARE",
  ExpBalanceModifier: "EXP_BALANCE",
  MapModifier: "MAP",
  MoneyMultiplierModifier: "AMULET_COIN",
  LockModifierTiersModifier: "LOCK_CAPSULE",
  ShinyRateBoosterModifier: "SHINY_CHARM",
  HiddenAbilityRateBoosterModifier: "ABILITY_CHARM",
  IvScannerModifier: "IV_SCANNER",
  HealingBoosterModifier: "HEALING_CHARM",
  LevelIncrementBoosterModifier: "CANDY_JAR",
  PreserveBerryModifier: "BERRY_POUCH",
  PassiveCapsuleModifier: "BEIDONG",
};

export function inferTypeIdFromClassName(className: string): string | undefined {
  return Object.hasOwn(TYPE_OF_CLASS, className) ? TYPE_OF_CLASS[className] : undefined;
}

type StoredModifier = Partial<Omit<ModifierData, "toModifier" | "player">> & { className: string };

const isBound = (item: PersistentModifier): boolean =>
  modifierClasses.is(item, "CritterHeldItemModifier") && !item.isTransferable && item.clone().isTransferable;

/** An item in play as a save holds it. */
export class ModifierData {
  player: boolean;
  typeId: string;
  /** Which of its generator's kinds the item is. */
  typePregenArgs?: unknown[];
  /** The class's arguments between type and stack. */
  args: unknown[];
  stackCount: number;
  className: string;
  /** As it was handed out, which no pool can tell afterwards. Thieves take what is worth most. */
  tier?: ModifierTier;
  /** Written where it stays with its holder, unlike others of its class. */
  isTransferable?: false;

  constructor(source: PersistentModifier | StoredModifier, player: boolean) {
    const isLive = source instanceof PersistentModifier;
    this.player = player;
    this.typeId = (isLive ? source.type.id : source.typeId) ?? "";
    const pregenArgs = isLive
      ? (source.type as ModifierType & { getPregenArgs?(): unknown[] }).getPregenArgs?.()
      : source.typePregenArgs;
    if (pregenArgs) {
      this.typePregenArgs = pregenArgs;
    }
    this.args = isLive ? source.getArgs() : (source.args ?? []);
    this.stackCount = source.stackCount ?? 1;
    this.className = isLive ? modifierClasses.nameOf(source) : source.className;
    const tier = isLive ? source.type.tier : source.tier;
    if (typeof tier === "number" && tier in ModifierTier) {
      this.tier = tier;
    }
    if (isLive ? isBound(source) : source.isTransferable === false) {
      this.isTransferable = false;
    }
  }

  /** The live item; nothing, and a word in the log, when it can't be built. */
  toModifier(): PersistentModifier | null {
    try {
      const type = this.#buildType();
      return type && this.#build(type);
    } catch (error) {
      console.error(`${this.className} can't be restored:`, error);
      return null;
    }
  }

  #buildType(): ModifierType | null {
    if (!this.typeId) {
      console.warn(`[ModifierData] typeId 为空，尝试根据 className 推断: ${this.className}`);
      const typeId = inferTypeIdFromClassName(this.className);
      if (!typeId) {
        console.error(`[ModifierData] 无法推断 typeId，className: ${this.className}`);
        return null;
      }
      console.log(`[ModifierData] 推断出 typeId: ${typeId}`);
      this.typeId = typeId;
    }
    const type = ask("itemKind", { id: this.typeId }) ?? getModifierTypeFuncById(this.typeId)?.();
    if (!type) {
      return null;
    }
    type.id = this.typeId;
    if (type instanceof ModifierTypeGenerator) {
      const party = this.player ? globalScene.getPlayerParty() : globalScene.getEnemyField();
      return type.generateType(party, this.typePregenArgs);
    }
    return type;
  }

  #build(type: ModifierType): PersistentModifier | null {
    type.tier = this.tier ?? type.tier;
    // The name comes from a file: it may only pick an item that can lie in a list.
    if (!modifierClasses.has(this.className)) {
      throw new Error("No such item");
    }
    const modifier: unknown = modifierClasses.create(
      this.className as ModifierName,
      ...([type, ...this.args, this.stackCount] as never),
    );
    if (!(modifier instanceof PersistentModifier)) {
      throw new Error("Not an item that stays");
    }
    if (this.isTransferable === false && modifierClasses.is(modifier, "CritterHeldItemModifier")) {
      modifier.isTransferable = false;
    }
    // A single one may be held beyond any limit, and none may be lost.
    modifier.stackCount = Math.min(modifier.stackCount, Math.max(modifier.getMaxStackCount(), 1));
    return modifier;
  }
}
