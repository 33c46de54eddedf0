import { BattleSpec, BattleType } from "../../core/enums/battle";
import { ModifierPoolType } from "../../core/enums/item";
import { randSeedInt } from "../../core/random";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import type { EnemyCritter } from "../../field/enemy-critter";
import type { HeldModifierConfig } from "../../items/held-item-config";
import {
  ConsumableModifier,
  type Modifier,
  modifierClasses,
  type ModifierOf,
  PersistentModifier,
} from "../../items/modifier";
import { getDefaultModifierTypeForTier, getEnemyModifierTypesForWave } from "../../items/rolls/pools";
import { addToSide, getSideItems, setSideItems } from "../../items/sides";
import type { BattleScene } from "../battle-scene";
import { tell } from "../moments";
import { clearChoiceLock } from "./item-transfer";

export interface Adding {
  /** Neither the bar nor the creatures follow yet. */
  ignoreUpdate?: boolean;
  playSound?: boolean;
  /** It is only tried on: the bar shows what it would come to. */
  virtual?: boolean;
  instant?: boolean;
  /** What a machine move was paid with. */
  cost?: number;
  /** Not a word when a stack is full and something else comes in its place. */
  quiet?: boolean;
}

export function addModifier(scene: BattleScene, modifier: Modifier | null, how: Adding = {}): boolean {
  if (!modifier) {
    return false;
  }
  scene.validateAchvs("ModifierAchv", modifier);
  if (modifier instanceof PersistentModifier) {
    return addPersistent(scene, modifier, how);
  }
  if (!(modifier instanceof ConsumableModifier)) {
    return false;
  }
  if (how.playSound) {
    playOnce(scene, modifier);
  }
  return modifierClasses.is(modifier, "ConsumableCritterModifier")
    ? useOnParty(scene, modifier, how)
    : modifier.apply({});
}

function addPersistent(
  scene: BattleScene,
  modifier: PersistentModifier,
  { ignoreUpdate, playSound, virtual = false, instant, quiet }: Adding,
): boolean {
  let success = false;
  if (addToSide(true, modifier, virtual)) {
    success = takeEffect(modifier);
    if (playSound) {
      playOnce(scene, modifier);
    }
  } else if (!virtual) {
    const replacement = getDefaultModifierTypeForTier(modifier.type.tier);
    if (!quiet) {
      scene.queueMessage(t("battle:itemStackFull", { fullItemName: modifier.type.name, itemName: replacement.name }), {
        promptDelay: 3000,
      });
    }
    return scene.addModifier(replacement.newModifier(), { ignoreUpdate, playSound, instant });
  }
  if (!ignoreUpdate && !virtual) {
    scene.updateModifiers(true, { instant });
  }
  return success;
}

/** What some held items do the moment a creature gets them. */
function takeEffect(modifier: PersistentModifier): boolean {
  if (!modifierClasses.is(modifier, "CritterHeldItemModifier")) {
    return false;
  }
  clearChoiceLock(modifier, modifier.getCritter());
  const holder = modifier.getCritter();
  return (
    modifierClasses.is(modifier, "CritterFormChangeItemModifier") &&
    !!holder &&
    modifier.apply({ critter: holder, active: true })
  );
}

function useOnParty(
  scene: BattleScene,
  modifier: ModifierOf<"ConsumableCritterModifier">,
  { instant, cost }: Adding,
): boolean {
  let success = false;
  for (const critter of scene.party) {
    const use = { critter, cost };
    if (modifier.shouldApply(use) && modifier.apply(use)) {
      success = true;
    }
  }
  for (const critter of scene.party) {
    void critter.updateInfo(instant);
  }
  return success;
}

function playOnce(scene: BattleScene, modifier: Modifier): void {
  const { soundName } = modifier.type;
  if (!scene.sound.get(soundName)) {
    scene.playSound(soundName);
  }
}

export function addEnemyModifier(
  scene: BattleScene,
  modifier: PersistentModifier,
  { ignoreUpdate, instant }: Adding = {},
): Promise<void> {
  if (addToSide(false, modifier)) {
    takeEffect(modifier);
  }
  if (!ignoreUpdate) {
    scene.updateModifiers(false, { instant });
  }
  return Promise.resolve();
}

export function removeModifier(scene: BattleScene, modifier: PersistentModifier, enemy: boolean): boolean {
  if (!scene.hasModifier(modifier, enemy)) {
    return false;
  }
  if (modifierClasses.is(modifier, "CritterFormChangeItemModifier")) {
    // The way back asks for the item, so it must still be there.
    const holder = modifier.getCritter();
    if (holder) {
      modifier.apply({ critter: holder, active: false });
    }
  }
  setSideItems(
    !enemy,
    getSideItems(!enemy).filter((item) => item !== modifier),
  );
  return true;
}

export function updateModifiers(scene: BattleScene, player: boolean, { instant }: Adding = {}): void {
  const items = getSideItems(player);
  for (const modifier of items) {
    modifier.virtualStackCount = 0;
  }
  const party: Critter[] = player ? scene.getPlayerParty() : scene.getEnemyParty();
  for (const critter of party) {
    tell("itemsUpdated", { critter });
  }
  const kept = items.filter(
    (modifier) =>
      modifier.getStackCount() > 0 &&
      (!modifierClasses.is(modifier, "CritterHeldItemModifier") || party.some(({ id }) => id === modifier.critterId)),
  );
  setSideItems(player, kept);
  void scene.updatePartyForModifiers(party, instant);
  scene.updateModifierBar(player);
}

/** What a creature holds is shown for as long as it stands on the field, but not above a shop's shelves. */
export function updateModifierBar(scene: BattleScene, player: boolean): void {
  scene.getModifierBar(!player).updateModifiers(getSideItems(player), player && scene.shopOverlayShown);
  if (!player) {
    scene.updateUIPositions();
  }
}

export async function updatePartyForModifiers(party: Critter[], instant: boolean): Promise<void> {
  await Promise.allSettled(
    party.map((critter) => {
      critter.calculateStats();
      return critter.updateInfo(instant);
    }),
  );
}

export function clearEnemyModifiers(scene: BattleScene): void {
  scene.enemyModifiers = [];
  scene.updateModifiers(false);
  scene.updateUIPositions();
}

export function clearEnemyHeldItemModifiers(scene: BattleScene, critter: EnemyCritter | undefined): void {
  scene.enemyModifiers = scene.enemyModifiers.filter(
    (modifier) =>
      !modifierClasses.is(modifier, "CritterHeldItemModifier") || (critter && modifier.critterId !== critter.id),
  );
  scene.updateModifiers(false);
  scene.updateUIPositions();
}

export function removePartyMemberModifiers(scene: BattleScene, partyMemberIndex: number): Promise<void> {
  const { id } = scene.getPlayerParty()[partyMemberIndex]!;
  scene.modifiers = scene.modifiers.filter(
    (modifier) => !modifierClasses.is(modifier, "CritterHeldItemModifier") || modifier.critterId !== id,
  );
  scene.updateModifiers();
  return Promise.resolve();
}

/** Items the wave gives its enemies: the trainer's own, then those an encounter names or luck decides. */
export async function generateEnemyModifiers(scene: BattleScene, configs?: HeldModifierConfig[][]): Promise<void> {
  const battle = scene.currentBattle!;
  const { gameMode } = scene;
  if (battle.battleSpec === BattleSpec.FINAL_BOSS) {
    return;
  }
  const wave = gameMode.getWaveForDifficulty(battle.waveIndex);
  const isFinal = gameMode.isWaveFinal(battle.waveIndex);
  const rolls = isFinal ? Math.ceil(Math.ceil(wave / 10) * 2.5) : Math.ceil(wave / 10);
  const isTrainer = battle.battleType === BattleType.TRAINER;
  if (isTrainer) {
    for (const modifier of battle.trainer?.genModifiers(scene.getEnemyParty()) ?? []) {
      void scene.addEnemyModifier(modifier, { ignoreUpdate: true, instant: true });
    }
  }
  for (const [i, enemy] of scene.getEnemyParty().entries()) {
    const given = configs?.[i];
    if (given) {
      giveConfigured(scene, enemy, given);
      continue;
    }
    const isBoss = enemy.isBoss() || (isTrainer && !!battle.trainer?.config.isBoss);
    const upgradeChance = 32 / (isBoss ? 2 : 1) / (isFinal ? 8 : 1);
    const count = rollItemCount(rolls, gameMode.getEnemyModifierChance(isBoss), isBoss ? Math.floor(rolls / 2) : 0);
    const pool = isTrainer ? ModifierPoolType.TRAINER : ModifierPoolType.WILD;
    for (const type of getEnemyModifierTypesForWave(wave, count, [enemy], pool, upgradeChance)) {
      const item = type.newModifier(enemy) as PersistentModifier | null;
      if (item) {
        addToSide(false, item);
      }
    }
  }
  scene.updateModifiers(false);
}

/** Each roll brings an item one time in `odds`. */
function rollItemCount(rolls: number, odds: number, least: number): number {
  const hits = Array.from({ length: rolls }, () => randSeedInt(odds)).filter((roll) => roll === 0);
  return Math.max(hits.length, least);
}

function giveConfigured(scene: BattleScene, enemy: EnemyCritter, configs: HeldModifierConfig[]): void {
  for (const { modifier, stackCount, isTransferable } of configs) {
    const item = (
      modifier instanceof PersistentModifier ? modifier : modifier.newModifier(enemy)
    ) as ModifierOf<"CritterHeldItemModifier">;
    item.critterId = enemy.id;
    item.stackCount = stackCount ?? 1;
    item.isTransferable = isTransferable ?? item.isTransferable;
    void scene.addEnemyModifier(item, { ignoreUpdate: true });
  }
}
