/*
 * Carries one strike of a move from the critical roll to the messages and reactions it causes.
 * Status moves branch off early and are judged by effectiveness alone; the others get their damage
 * worked out, dealt and recorded before the outcome is told. The move use is shared by the strikes
 * of a move: it sums the damage and can be stopped for a target. Random draws come from the
 * battle's seed, so their number and order matter for a repeatable battle.
 */
import { ArenaTagSide } from "../../core/enums/arena-tag-type";
import { BattlerTagLapseType, BattlerTagType } from "../../core/enums/battler-tag-type";
import { CritterType } from "../../core/enums/creature";
import { HitResult, MoveCategory, MoveFlags } from "../../core/enums/move";
import { globalScene } from "../../core/global-scene";
import { toDamageValue } from "../../core/numbers";
import { Overrides } from "../../core/overrides";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { t } from "../../core/text/i18n";
import { Witness } from "../../abilities/apply";
import { ask, tell } from "../../battle/moments";
import type { Move } from "../../moves/move";
import { getUse, type MoveUse } from "../../moves/move-use";
import { battlerTags } from "../../moves/tags/battler-tag";
import type { Critter } from "../critter";
import { getCategory } from "./damage";
import { faint } from "./hp";

/**
 * Results without an entry, such as a plain effective hit, pass without a message.
 */
const RESULT_TEXTS: Partial<Record<HitResult, string>> = {
  [HitResult.SUPER_EFFECTIVE]: "battle:hitResultSuperEffective",
  [HitResult.NOT_VERY_EFFECTIVE]: "battle:hitResultNotVeryEffective",
  [HitResult.ONE_HIT_KO]: "battle:hitResultOneHitKO",
};

/** One strike of a move lands. */
export function apply(target: Critter, use: MoveUse): HitResult {
  const { user: source, move } = use;
  const strike = { use, user: source, target, move };
  // Attributes settle before category and damage are looked at, so what they decide can count for
  // both.
  for (const attr of move.attrs) {
    attr.settle(strike);
  }
  if (getCategory(target, source, move) === MoveCategory.STATUS) {
    return applyStatusMove(target, source, move);
  }
  const canCrit = !blocksCriticalHits(target);
  // The roll stands before canCrit on purpose: swapping them would skip a draw against a target
  // that blocks criticals and shift the later ones. The second critical is the other way round and
  // draws nothing when blocked.
  const isCritical = isCriticalHit(target, source, move) && canCrit;
  const isSecondCritical = canCrit && isSecondCriticalHit(source);
  tell("aboutToHurt", strike);
  const witness = new Witness();
  const hit = target.getAttackDamage(source, move, { isCritical, witness, isSecondCritical });
  witness.speak();
  const { cancelled, result } = hit;
  const isHalted = hit.damage > 0 && getsThroughProtection(target, source, move);
  // A contact move that gets through protection keeps a quarter of its damage: 200 becomes 50.
  const damage = isHalted ? toDamageValue(hit.damage / 4) : hit.damage;

  // Removed after the damage has been worked out, so the boost still counts for this strike. It
  // comes before the early return, so a strike without effect uses it up too.
  const spentBoost = source.findTag(
    (tag) => battlerTags.is(tag, "TypeBoostTag") && tag.boostedType === move.type && tag.oneUse,
  );
  if (spentBoost) {
    source.removeTag(spentBoost.tagType);
  }
  // Further strikes against this target are pointless, so the use is stopped for it. A cancelled
  // strike gets no message here.
  if (cancelled || result === HitResult.IMMUNE || result === HitResult.NO_EFFECT) {
    use.stop(target);
    if (!cancelled) {
      sayNothingHappens(target, result);
    }
    return result;
  }

  // The knock-out empties the tags, and these two have a say in it.
  const destinyTag = target.getTag(BattlerTagType.DESTINY_BOND);
  const grudgeTag = target.getTag(BattlerTagType.GRUDGE);
  const isOneHitKo = result === HitResult.ONE_HIT_KO;
  if (damage > 0) {
    dealDamage(target, use, damage, result, { isCritical, isSecondCritical });
  }
  // The damage itself may have cost the user its last HP: it faints after what there is to say of its strike.
  const place = source.isFainted() ? ({ before: "FaintPhase" } as const) : undefined;
  if (isCritical) {
    globalScene.queueMessage(t("battle:hitResultCriticalHit"), place);
  }
  // In a move of several strikes the text waits for the last one, or for the strike that makes the
  // target faint. The one-hit text requires that the target really fainted.
  const text = RESULT_TEXTS[result];
  // A shield may have taken enough of a knock-out.
  if (text && (target.isFainted() || (use.isLastStrike && !isOneHitKo))) {
    globalScene.queueMessage(t(text), place);
  }
  if (target.isFainted()) {
    faint(target, isOneHitKo, { destinyTag, grudgeTag, source });
  }
  return result;
}

function applyStatusMove(target: Critter, source: Critter, move: Move): HitResult {
  const witness = new Witness();
  const effectiveness = target.getMoveEffectiveness(source, move, false, witness);
  witness.speak();
  // For a status move any factor but 0 means it works; 0.5 and 2 make no difference.
  if (effectiveness !== 0) {
    return HitResult.STATUS;
  }
  // If an ability answered, it has had its own say, and a second message would contradict it.
  if (!witness.isAnswered) {
    sayNothingHappens(target, HitResult.NO_EFFECT);
  }
  return HitResult.NO_EFFECT;
}

function sayNothingHappens(target: Critter, result: HitResult): void {
  const key = result === HitResult.IMMUNE ? "battle:hitResultImmune" : "battle:hitResultNoEffect";
  globalScene.queueMessage(t(key, { critterName: getCritterNameWithAffix(target) }));
}

/** Only the strike under way still counts, against one target or all of them. */
export function stopMultiHit(critter: Critter, target: Critter | undefined): void {
  getUse(critter)?.stop(target);
}

/** By critical stage: one in so many. */
const CRITICAL_CHANCES = [24, 8, 2, 1];

function isCriticalHit(target: Critter, source: Critter, move: Move): boolean {
  // Certain criticals return before any random draw.
  if (ask("alwaysCrits", { user: source, target, move }) || source.getTag(BattlerTagType.ALWAYS_CRIT)) {
    return true;
  }
  const bonus = ask("critChance", { user: source });
  // A bonus of 0.25 succeeds on draws below 250. A failed draw isn't final: the roll by stage
  // still follows.
  if (bonus > 0 && globalScene.randBattleSeedInt(1000) < Math.floor(bonus * 1000)) {
    return true;
  }
  // The stage is held within the table: 5 is read as 3, which is certain and needs no draw, while
  // stage 1 gives one chance in 8.
  const stage = Math.min(Math.max(target.getCritStage(source, move), 0), CRITICAL_CHANCES.length - 1);
  const chance = CRITICAL_CHANCES[stage]!;
  return chance === 1 || globalScene.randBattleSeedInt(chance) === 0;
}

function blocksCriticalHits(target: Critter): boolean {
  const side = target.isPlayer() ? ArenaTagSide.PLAYER : ArenaTagSide.ENEMY;
  return (
    ask("blocksCrits", { critter: target }) ||
    !!globalScene.arena.getTagOnSide("NoCritTag", side) ||
    Overrides.NEVER_CRIT_OVERRIDE
  );
}

function isSecondCriticalHit(source: Critter): boolean {
  const rate = ask("secondCritChance", { user: source });
  // A rate of 0 or of 1 and more is decided without a draw; 0.125 succeeds on draws below 125.
  return rate > 0 && (rate >= 1 || globalScene.randBattleSeedInt(1000) < Math.round(rate * 1000));
}

function getsThroughProtection(target: Critter, source: Critter, move: Move): boolean {
  return (
    source.hasAbilityWithAttr("IgnoreProtectOnContactAbAttr") &&
    !!target.getTag("ProtectedTag") &&
    move.checkFlag(MoveFlags.MAKES_CONTACT, source, target)
  );
}

function dealDamage(
  target: Critter,
  use: MoveUse,
  damage: number,
  result: HitResult,
  { isCritical, isSecondCritical }: { isCritical: boolean; isSecondCritical: boolean },
): void {
  const { user: source, move } = use;
  const isOneHitKo = result === HitResult.ONE_HIT_KO;
  // The balloon bursts before the substitute is looked up, so it goes even when the substitute
  // takes the blow.
  if (move.type !== CritterType.GROUND) {
    target.popAirBalloon();
  }
  target.lapseTags(BattlerTagLapseType.HIT);
  // A substitute takes the full damage from its own HP, and the creature behind it is then hit for
  // 0.
  const substitute = move.hitsSubstitute(source, target) ? target.getTag("SubstituteTag") : undefined;
  if (substitute) {
    substitute.hp -= damage;
  }
  // Compared before the damage is dealt, while the target still has the HP it had when struck.
  if (!target.isPlayer() && damage >= target.hp) {
    tell("enemyOverpowered", { critter: target });
  }
  // A one-hit knock-out is passed on as certain and as ignoring segments, so that neither is left
  // to the normal damage rules.
  const taken = target.damageAndUpdate(substitute ? 0 : damage, {
    result,
    isCritical,
    isSecondCritical,
    ignoresSegments: isOneHitKo,
    isCertain: isOneHitKo,
    isFaintQueued: true,
    source,
    use,
  });
  // What was really taken counts, not what was worked out. A blow absorbed by a substitute gives 0
  // and is neither recorded nor reacted to.
  if (taken > 0) {
    recordHit(target, use, result, isCritical, taken);
    reactToHit(target, source, move, taken);
  }
}

function recordHit(target: Critter, use: MoveUse, result: HitResult, critical: boolean, damage: number): void {
  const { user: source, move } = use;
  if (source.isPlayer()) {
    const { gameStats } = globalScene.gameData;
    globalScene.validateAchvs("DamageAchv", damage);
    gameStats.highestDamage = Math.max(damage, gameStats.highestDamage);
  }
  // The use keeps a sum and the latest strike side by side: strikes of 30 and 20 leave 50 and 20.
  use.damageDealt += damage;
  use.lastDamage = damage;
  source.turnData.damageDealt += damage;
  target.turnData.damageTaken += damage;
  target.customCritterData.hitsRecCount++;
  // Added at the front, so the latest attack is the first entry.
  target.turnData.attacksReceived.unshift({
    move: move.id,
    result,
    damage,
    critical,
    sourceId: source.id,
    sourceBattlerIndex: source.getBattlerIndex(),
  });
}

/** What a hit sets off on both sides. */
function reactToHit(target: Critter, source: Critter, move: Move, damage: number): void {
  // A creature that hits itself doesn't set off the terrain reaction, but the hit is still
  // announced.
  if (source !== target) {
    tell("terrainFelt", { critter: target });
  }
  tell("hitDealt", { user: source, target, move, damage });
}
