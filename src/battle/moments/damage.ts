import { ability, usersAbility } from "../../abilities/apply";
import type { DamageTaken, Faint, KnockOut } from "../../abilities/hooks";
import type { Critter } from "../../field/critter";
import { items } from "../../items/apply";
import type { ModifierOf } from "../../items/modifier";
import { attributes } from "../../moves/apply";
import type { MoveUse } from "../../moves/move-use";
import { change, type Facts, first, type Holder, type Intent, told, yesOrNo } from "./kinds";

interface Attacked extends Holder {
  attacker: Critter;
}

/** HP lost and won, whatever the source. */
export const damageMoments = {
  /** Nothing but attacks hurts it. */
  blocksIndirectDamage: yesOrNo<Holder>(ability("BlockNonDirectDamageAbAttr")),
  blocksRecoil: yesOrNo<Holder>(ability("BlockRecoilDamageAttr")),
  blocksExplosions: yesOrNo<Holder>(ability("FieldPreventExplosiveMovesAbAttr")),
  /** Of conditions, traps, weather and whatever else goes by a creature's maximum HP. */
  shareTaken: change<Holder, number>(),

  /** An enemy is about to lose all its HP to a hit. */
  enemyOverpowered: told<Holder>(items("EnemyEndureChanceModifier")),
  /** Of any source but what a move costs its user. It is really lost, so that whoever answers may draw and speak. */
  hpLoss: change<Holder, number>(),
  /** What comes of that before shields take their share. Poison and burns go past both. */
  incomingDamage: change<Holder, number>(),
  /** It takes no damage at all. */
  isGuarded: yesOrNo<Holder>(),
  /** No HP would be left, and nothing has tried to keep the creature standing. Whoever acts lets it rise again. */
  lethalHit: first<Holder>(),
  /** No HP would be left, and no tag has saved the creature. Whoever acts leaves it 1 HP. */
  lethalDamage: first<Holder>(items("SurviveDamageModifier", "FocusSashModifier")),
  /** Nothing has. Whoever acts lets it rise again. */
  lastBreath: first<Holder>(),
  /** A creature of the player's has no HP left, and the enemy that struck it last is on the field. */
  allyFelled: told<Attacked>(),
  /** A creature of the player's has taken HP from an enemy that stood, mostly by using a move. */
  enemyHurt: told<{ attacker: Critter; target: Critter; use: MoveUse | undefined }>(),
  /** A creature of the player's has lost HP and still stands. */
  allyHurt: told<Holder>(),
  /** A creature of the player's has lost HP to an enemy, and may have fainted. */
  allyStruck: told<Attacked & { damage: number }>(),
  /** Once for all strikes of a move. */
  damageTaken: told<Facts<DamageTaken>>(ability("PostDamageAbAttr")),

  /** Whoever takes effect brings it back. */
  fainting: first<Holder, ModifierOf<"CritterInstantReviveModifier">>(items("CritterInstantReviveModifier")),
  fainted: told<Facts<Faint>>(ability("PostFaintAbAttr", { afterFaint: true })),
  /** Of each that is still on the field. */
  anyKnockedOut: told<Facts<KnockOut>>(ability("PostKnockOutAbAttr")),
  /** By a move, and its user is still there. */
  knockedOut: told<Intent>(usersAbility("PostVictoryAbAttr"), attributes("PostVictoryStatStageChangeAttr")),
  /** A creature of the player's has knocked an enemy out. */
  enemyFelled: told<{ attacker: Critter }>(),

  /** Medicine brings nobody back. */
  barsRevival: yesOrNo(),
  healingFactor: change<Holder, number>(items("HealingBoosterModifier")),
  healing: change<Holder, number>(),
  /** What a heal had to spare; may be 0. */
  healOverflow: told<Holder & { overflow: number }>(),
  /** Points that stand in front of its HP have been added. */
  shieldGained: told<Holder>(),
  /** Damage has used them up. */
  shieldBroken: told<Holder>(),
  /** Its shield outlasts its turns. */
  keepsShield: yesOrNo<Holder>(),
};
