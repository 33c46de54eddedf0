import { allAbilities } from "../../../abilities/ability";
import { EncounterBattleAnim } from "../../../anims/battle-anim";
import { AbilityId } from "../../../core/enums/ability-id";
import { BattlerIndex } from "../../../core/enums/battle";
import { EncounterAnim } from "../../../core/enums/battle-anim";
import { CritterType, Gender, Stat, StatusEffect } from "../../../core/enums/creature";
import { MysteryEncounterOptionMode, MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { MoveId } from "../../../core/enums/move-id";
import { SpeciesId } from "../../../core/enums/species-id";
import { WeatherType } from "../../../core/enums/world";
import { globalScene } from "../../../core/global-scene";
import { randSeedInt } from "../../../core/random";
import { getCritterSpecies } from "../../../data/species/all-species";
import { applyAbilityOverrideToCritter } from "../../../field/critter/abilities";
import { modifierTypes } from "../../../items/modifier-types";
import { leaveEncounterWithoutBattle } from "../../battle/flow";
import { addOpeningMove, raisesStatsOnEntry } from "../../battle/opening";
import { initBattleWithEnemyConfig, loadCustomMovesForEncounter } from "../../battle/set-up";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import { transitionMysteryEncounterIntroVisuals } from "../../intro/appearance";
import { MysteryEncounterOptionBuilder } from "../../option-builder";
import { registerEncounter } from "../../registry";
import { AbilityRequirement, CombinationCritterRequirement, TypeRequirement } from "../../requirements/critter";
import { HEAT_GUARD_ABILITIES } from "../../requirements/groups";
import { EncounterTexts, queueEncounterMessage } from "../../texts";
import { applyDamageToCritter, applyModifierTypeToPlayerCritter, getLeadingPlayerCritter } from "../../tools/party";
import { generateModifierType, setEncounterExp, setEncounterRewards } from "../../tools/rewards";

const texts = new EncounterTexts("fieryFallout");

const DAMAGE_PERCENT = 20;

const FENNIMOR = { species: SpeciesId.FENNIMOR, hasShadow: true, repeat: true, hidden: true };

/** A pair of Fennimor has set the mountain alight: fight them, sit it out, or send somebody who can take the heat. */
const fieryFallout = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.FIERY_FALLOUT)
  .withEncounterTier(MysteryEncounterTier.COMMON)
  .withSceneWaveRangeRequirement(40, 180)
  .withCatchAllowed(true)
  .withFleeAllowed(false)
  .withAutoHideIntroVisuals(false)
  .withAnimations(EncounterAnim.MAGMA_BG, EncounterAnim.MAGMA_SPOUT)
  .withIntroSpriteConfigs([
    { ...FENNIMOR, x: -20, startFrame: 20 },
    { ...FENNIMOR, x: 20 },
  ])
  .withOnInit(kindle)
  .withOnVisualsStart(erupt)
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro")])
  .withSimpleOption(texts.option(1, texts.told("option.1.selected")), fight)
  .withSimpleOption(texts.option(2, texts.told("option.2.selected")), sitItOut)
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DISABLED_OR_SPECIAL)
      .withPrimaryCritterRequirement(
        CombinationCritterRequirement.Some(
          new TypeRequirement(CritterType.FIRE),
          new AbilityRequirement(HEAT_GUARD_ABILITIES, true),
        ),
      )
      .withDialogue({
        ...texts.option(3, texts.told("option.3.selected")),
        disabledButtonTooltip: texts.key("option.3.disabled_tooltip"),
      })
      .withPreOptionPhase(
        () => void transitionMysteryEncounterIntroVisuals({ hide: false, destroy: false, duration: 2000 }),
      )
      .withOptionPhase(calmThem)
      .build(),
  )
  .build();
registerEncounter(fieryFallout);

function kindle(): void {
  const encounter = getEncounter();
  const species = getCritterSpecies(SpeciesId.FENNIMOR)!;
  const critterConfigs = [Gender.MALE, Gender.FEMALE].map((gender) => ({
    species,
    gender,
    isBoss: false,
    ...raisesStatsOnEntry([Stat.SPDEF, Stat.SPD], 1),
  }));
  encounter.enemyPartyConfigs = [{ doubleBattle: true, disableSwitch: true, critterConfigs }];
  encounter.loadAssets.push(loadCustomMovesForEncounter([MoveId.FIRE_SPIN, MoveId.QUIVER_DANCE]));
  encounter.setDialogueToken("fennimorName", species.getName());
}

// oxfmt-ignore
const SPOUTS: [afterMs: number, x: number, y: number][] = [[0, 80, 100], [600, -20, 100], [1200, 140, 150]];

function erupt(): void {
  // Not earlier: on the first wave of a biome its own weather would put the sun out again.
  globalScene.arena.trySetWeather(WeatherType.SUNNY, true);
  const lead = getLeadingPlayerCritter();
  new EncounterBattleAnim(EncounterAnim.MAGMA_BG, lead).playWithoutTargets(200, 70, 2, 3);
  for (const [afterMs, x, y] of SPOUTS) {
    globalScene.time.delayedCall(afterMs, () =>
      new EncounterBattleAnim(EncounterAnim.MAGMA_SPOUT, lead).playWithoutTargets(x, y, 2),
    );
  }
}

async function fight(): Promise<void> {
  setEncounterRewards({ fillRemaining: true }, [], giveLeadCritterAttackTypeBoostItem);
  addOpeningMove(BattlerIndex.ENEMY, MoveId.FIRE_SPIN, BattlerIndex.PLAYER);
  addOpeningMove(BattlerIndex.ENEMY_2, MoveId.FIRE_SPIN, BattlerIndex.PLAYER_2);
  await initBattleWithEnemyConfig(getEncounter().enemyPartyConfigs[0]!);
}

function sitItOut(): void {
  const encounter = getEncounter();
  const singed = globalScene.getCritterAllowedInBattle().filter((member) => !member.isOfType(CritterType.FIRE));
  singed.forEach((member) => applyDamageToCritter(member, Math.floor((member.getMaxHp() * DAMAGE_PERCENT) / 100)));
  const healthy = singed.filter(({ status }) => !status?.effect);
  const unlucky = healthy[randSeedInt(healthy.length)];
  if (unlucky?.trySetStatus(StatusEffect.BURN)) {
    encounter.setDialogueToken("burnedCritter", unlucky.getNameToRender());
    encounter.setDialogueToken("abilityName", allAbilities[AbilityId.HEATPROOF]!.name);
    queueEncounterMessage(texts.key("option.2.target_burned"));
    applyAbilityOverrideToCritter(unlucky, AbilityId.HEATPROOF);
  }
  leaveEncounterWithoutBattle(true);
}

async function calmThem(): Promise<void> {
  await transitionMysteryEncounterIntroVisuals();
  setEncounterRewards({ fillRemaining: true }, [], giveLeadCritterAttackTypeBoostItem);
  setEncounterExp(
    getEncounter().selectedOption!.primaryCritter!.id,
    getCritterSpecies(SpeciesId.FENNIMOR)!.baseExp * 2,
  );
  leaveEncounterWithoutBattle();
}

function giveLeadCritterAttackTypeBoostItem(): void {
  const encounter = getEncounter();
  const [lead] = globalScene.party;
  if (!lead) {
    return;
  }
  const { ATTACK_TYPE_BOOSTER } = modifierTypes;
  const item =
    generateModifierType(ATTACK_TYPE_BOOSTER) ?? generateModifierType(ATTACK_TYPE_BOOSTER, [CritterType.FIRE])!;
  applyModifierTypeToPlayerCritter(lead, item);
  encounter.setDialogueToken("itemName", item.name);
  encounter.setDialogueToken("leadCritter", lead.getNameToRender());
  queueEncounterMessage(texts.key("found_item"));
}
