import { BattleType, FieldPosition, SwitchType } from "../../core/enums/battle";
import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";
import { randSeedInt } from "../../core/random";
import { allSpecies } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { Critter } from "../../field/critter";
import { mayFight } from "../../field/critter/life/shapes";
import type { EnemyCritter } from "../../field/enemy-critter";
import type { CritterHeldItemModifier } from "../../items/held-item";
import { addToSide } from "../../items/sides";
import type { MovePredicate } from "../conditions";
import { getParty } from "../effects";
import { type Effect, moveAttrs, MoveEffectAttr } from "../move-attr";

/** Not in squad battles, and not for wild creatures. */
const canUseJiehu = (critter: Critter): boolean => !globalScene.gameMode.fightsInSquads && critter.hasTrainer();

/** The run's challenges may leave the player few of them, or none. */
const getLegends = (user: Critter): CritterSpecies[] =>
  allSpecies.filter(
    (species) => species.isLegend() && species.isObtainable() && (!user.isPlayer() || mayFight(species)),
  );

/** Calls a legendary creature to the user's side until it leaves the field. */
export class JiehuSummonLegendaryAttr extends MoveEffectAttr {
  constructor() {
    super(true);
  }

  override apply({ user }: Effect): void {
    const legends = getLegends(user);
    const summoned = create(user, legends[user.randSeedInt(legends.length)]!);
    copyHeldItems(user, summoned);
    globalScene.unshiftPhase(phases.create("CritterAssetsPhase", summoned));
    bringIn(user, summoned);
  }

  override getCondition(): MovePredicate {
    return (user) => canUseJiehu(user) && getLegends(user).length > 0;
  }

  override getUserBenefitScore(user: Critter): number {
    return canUseJiehu(user) ? 10 : -1000;
  }
}

function create(user: Critter, species: CritterSpecies): Critter {
  const level = Math.max(user.level, 1);
  const summoned = user.isPlayer()
    ? globalScene.addPlayerCritter(species, level)
    : globalScene.addEnemyCritter(species, level, (user as EnemyCritter).trainerSlot);
  // A wave's draws begin anew behind its enemies, and with them their ids.
  while (globalScene.getCritterById(summoned.id)) {
    summoned.id = randSeedInt(2 ** 32);
  }
  if (!summoned.isAllowedInChallenge()) {
    // Against a trainer of one type some come in the form that suits it.
    summoned.setForm(0);
  }
  (getParty(user) as Critter[]).push(summoned);
  summoned.resetTurnData();
  summoned.customCritterData.jiehuReleaseOnExit = true;
  summoned.generateAndPopulateMoveset();
  return summoned;
}

/** The copies vanish with their holder and go to nobody else. */
function copyHeldItems(user: Critter, summoned: Critter): void {
  for (const item of user.getHeldItems()) {
    const copy = item.clone() as CritterHeldItemModifier;
    copy.critterId = summoned.id;
    copy.isTransferable = false;
    addToSide(user.isPlayer(), copy);
  }
  globalScene.updateModifiers(user.isPlayer());
}

function bringIn(user: Critter, summoned: Critter): void {
  const battle = globalScene.currentBattle!;
  const party = getParty(user) as Critter[];
  const isPlayer = user.isPlayer();
  const switchIn = (fieldIndex: number) =>
    globalScene.pushPhase(
      phases.create("SwitchSummonPhase", SwitchType.SWITCH, fieldIndex, party.indexOf(summoned), {
        doReturn: true,
        player: isPlayer,
      }),
    );
  const swapInParty = (index: number, other: number) => {
    [party[index], party[other]] = [party[other], party[index]];
  };

  if (isPlayer ? battle.battleType !== BattleType.WILD : battle.trainer) {
    switchIn(user.getFieldIndex());
    return;
  }
  if (!battle.double) {
    battle.double = true;
    swapInParty(1, party.indexOf(summoned));
    if (isPlayer) {
      globalScene.pushPhase(phases.create("ToggleDoublePositionPhase", true));
    } else {
      void user.setFieldPosition(FieldPosition.LEFT);
    }
    globalScene.pushPhase(phases.create("SummonPhase", 1, isPlayer));
    return;
  }
  const ally = user.getAlly();
  if (ally && !ally.isFainted()) {
    switchIn(ally.getFieldIndex());
    return;
  }
  const fieldIndex = ally?.getFieldIndex() ?? 1;
  swapInParty(fieldIndex, party.indexOf(summoned));
  globalScene.pushPhase(phases.create("SummonPhase", fieldIndex, isPlayer));
}

moveAttrs.register("JiehuSummonLegendaryAttr", JiehuSummonLegendaryAttr);

declare module "../move-attr" {
  interface MoveAttrClasses {
    JiehuSummonLegendaryAttr: typeof JiehuSummonLegendaryAttr;
  }
}
