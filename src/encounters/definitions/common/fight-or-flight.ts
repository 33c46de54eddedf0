import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { Stat } from "../../../core/enums/creature";
import { MysteryEncounterOptionMode, MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { ModifierPoolType, ModifierTier } from "../../../core/enums/item";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { randSeedInt } from "../../../core/random";
import type { Critter } from "../../../field/critter";
import { type ModifierTypeOption, regenerateModifierPoolThresholds } from "../../../items/rolls/pools";
import { getPlayerModifierTypeOptions } from "../../../items/rolls/rewards";
import { leaveEncounterWithoutBattle } from "../../battle/flow";
import { initBattleWithEnemyConfig } from "../../battle/set-up";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import { MysteryEncounterOptionBuilder } from "../../option-builder";
import { registerEncounter } from "../../registry";
import { MoveRequirement } from "../../requirements/critter";
import { ITEM_THEFT_MOVES } from "../../requirements/groups";
import { EncounterTexts, queueEncounterMessage } from "../../texts";
import { rollGuard } from "../../tools/guard";
import { setEncounterExp, setEncounterRewards } from "../../tools/rewards";

const texts = new EncounterTexts("fightOrFlight");

interface Notes {
  treasure: ModifierTypeOption;
  /** The base experience of the guard's species. */
  guardExp: number;
}

/** A strong wild creature sits on a good item: beat it, rob it or leave it be. */
const fightOrFlight = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.FIGHT_OR_FLIGHT)
  .withEncounterTier(MysteryEncounterTier.COMMON)
  .withSceneWaveRangeRequirement(1, 180)
  .withCatchAllowed(true)
  .withFleeAllowed(false)
  .withHideWildIntroMessage(true)
  .withOnInit(placeGuard)
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro")])
  .withSimpleOption(texts.option(1, texts.told("option.1.selected")), fight)
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DISABLED_OR_SPECIAL)
      .withPrimaryCritterRequirement(new MoveRequirement(ITEM_THEFT_MOVES, true))
      .withDialogue({
        ...texts.option(2, texts.told("option.2.selected")),
        disabledButtonTooltip: texts.key("option.2.disabled_tooltip"),
      })
      .withOptionPhase(steal)
      .build(),
  )
  .withSimpleOption(texts.option(3, texts.told("option.3.selected")), () => leaveEncounterWithoutBattle(true))
  .build();
registerEncounter(fightOrFlight);

function placeGuard(): void {
  const encounter = getEncounter<Notes>();
  const { critter: guard, config, sprite } = rollGuard();
  const treasure = drawTreasure();
  const tags = [BattlerTagType.MYSTERY_ENCOUNTER_POST_SUMMON];
  encounter.enemyPartyConfigs = [{ critterConfigs: [{ ...config, tags, mysteryEncounterBattleEffects: bristle }] }];
  encounter.misc = { treasure, guardExp: guard.species.baseExp };
  encounter.setDialogueToken("enemyCritter", guard.getNameToRender());
  encounter.setDialogueToken("itemName", treasure.type.name);
  encounter.spriteConfigs = [
    { spriteKey: treasure.type.iconImage, fileRoot: "items", isItem: true, x: 35, y: -5, scale: 0.75 },
    sprite,
  ];
  guard.destroy();
}

/** The best tier whose wave has been passed. */
const TREASURE_TIERS: [afterWave: number, tier: ModifierTier][] = [
  [160, ModifierTier.MASTER],
  [120, ModifierTier.OUTLAW],
  [40, ModifierTier.ULTRA],
  [0, ModifierTier.GREAT],
];

/** Never a lesson or the candy jar. */
function drawTreasure(): ModifierTypeOption {
  const { party, currentBattle } = globalScene;
  const [, tier] = TREASURE_TIERS.find(([afterWave]) => currentBattle!.waveIndex > afterWave)!;
  const settings = { guaranteedModifierTiers: [tier], allowLuckUpgrades: false };
  regenerateModifierPoolThresholds(party, ModifierPoolType.PLAYER, 0);
  for (;;) {
    const [offer] = getPlayerModifierTypeOptions(1, party, [], settings);
    if (offer && !offer.type.id.includes("TM_") && offer.type.id !== "CANDY_JAR") {
      return offer;
    }
  }
}

function bristle(guard: Critter): void {
  const stat = ([Stat.ATK, Stat.DEF, Stat.SPATK, Stat.SPDEF] as const)[randSeedInt(4)]!;
  queueEncounterMessage(texts.key("option.1.stat_boost"));
  globalScene.unshiftPhase(phases.create("StatStageChangePhase", guard.getBattlerIndex(), true, [stat], 2));
}

function offerTreasure(): void {
  setEncounterRewards({ guaranteedModifierTypeOptions: [getEncounter<Notes>().misc.treasure], fillRemaining: false });
}

async function fight(): Promise<void> {
  offerTreasure();
  await initBattleWithEnemyConfig(getEncounter().enemyPartyConfigs[0]!);
}

function steal(): void {
  const { misc, selectedOption } = getEncounter<Notes>();
  offerTreasure();
  setEncounterExp(selectedOption!.primaryCritter!.id, misc.guardExp);
  leaveEncounterWithoutBattle();
}
