import { BattlerIndex, SwitchType } from "../../../core/enums/battle";
import { Gender, StatusEffect } from "../../../core/enums/creature";
import type { SnareballType } from "../../../core/enums/item";
import { PartyUiMode, SummaryUiPage } from "../../../core/enums/menus";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { wait } from "../../../core/rendering/tween";
import { PLAYER_PARTY_MAX_SIZE } from "../../../core/rules/party-sizes";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import type { EnemyCritter } from "../../../field/enemy-critter";
import type { PlayerCritter } from "../../../field/player-critter";
import { modifierClasses } from "../../../items/modifier";
import { achvs } from "../../../save/achvs";
import {
  canFight,
  getPartyIndex,
  getReserves,
  isEnemyPartyWipedOut,
  isPartyFull,
  pickReserves,
  refuseLoss,
} from "../../line-up";
import { ask } from "../../moments";

// What becomes of a creature whose ball has locked.

/** The place of a new member that goes to the end of the party. */
const LAST_PLACE = -1;
/** The party screen hands this back when the player leaves it. */
const NOBODY = 6;
const LOADING_PATIENCE = 5000;

export async function keepCaught(enemy: EnemyCritter, ball: SnareballType, fieldIndex: number): Promise<void> {
  // Taken now: in a moment another creature may stand in its place.
  const expValue = enemy.getExpValue();
  const { critterInfoContainer, ui, gameData } = globalScene;
  void critterInfoContainer.show(enemy, { showMoves: true });
  recordCatch(enemy);
  await ui.showTextPromise(t("battle:critterCaught", { critterName: getCritterNameWithAffix(enemy) }));
  await Promise.all([enemy.hideInfo(), gameData.setCritterCaught(enemy)]);

  const refusal = ask("refusesJoining", { critter: enemy });
  if (refusal) {
    await ui.showTextPromise(refusal);
  }
  const place = refusal ? undefined : await findPlace(enemy, fieldIndex);
  const member = place === undefined ? null : joinParty(enemy, ball, place);
  leaveBattle(enemy);
  if (member) {
    await loadMember(member);
    fillPlaces();
  }
  sendNext(enemy, fieldIndex);
  globalScene.unshiftPhase(phases.create("DefeatPhase", { battlerIndex: BattlerIndex.ENEMY + fieldIndex, expValue }));
  void critterInfoContainer.hide();
}

/** Its achievements, and its individual values for the bestiary. */
export function recordCatch(enemy: Critter): void {
  const form = enemy.isFusion() ? enemy.getFusionSpeciesForm(true)! : enemy.getSpeciesForm(true);
  const abilityIndex = enemy.isFusion() ? enemy.fusionAbilityIndex : enemy.abilityIndex;
  if (form.abilityHidden && abilityIndex === form.getAbilityCount() - 1) {
    globalScene.validateAchv(achvs.HIDDEN_ABILITY);
  }
  if (enemy.species.subLegendary) {
    globalScene.validateAchv(achvs.CATCH_SUB_LEGENDARY);
  }
  if (enemy.species.legendary) {
    globalScene.validateAchv(achvs.CATCH_LEGENDARY);
  }
  if (enemy.species.mythical) {
    globalScene.validateAchv(achvs.CATCH_MYTHICAL);
  }
  globalScene.gameData.updateSpeciesBestiaryIvs(enemy.species.getRootSpeciesId(true), enemy.ivs);
}

/** In a full party somebody has to go. Without an answer the caught creature does. */
export async function findPlace(enemy: EnemyCritter, fieldIndex: number): Promise<number | undefined> {
  const { ui } = globalScene;
  if (!isPartyFull()) {
    return LAST_PLACE;
  }
  let hasLooked = false;
  for (;;) {
    const answer = await askForRelease(enemy, hasLooked);
    if (answer === "summary") {
      await showSummary(enemy);
      hasLooked = true;
      continue;
    }
    const slotIndex = answer === "yes" ? await releaseMember(enemy, fieldIndex) : NOBODY;
    await ui.setMode(UiMode.MESSAGE);
    // A guest who was sent away has made no room.
    if (slotIndex < NOBODY && !isPartyFull()) {
      return slotIndex;
    }
    if (answer === "no") {
      return undefined;
    }
  }
}

/** After a look at it the answer is marked that releases nobody: whoever only confirms gets on and keeps the party. */
async function askForRelease(enemy: EnemyCritter, startsOnNo: boolean): Promise<"summary" | "yes" | "no"> {
  const { ui, critterInfoContainer } = globalScene;
  await ui.showTextPromise(t("battle:partyFull", { critterName: enemy.getNameToRender() }), 0, false);
  void critterInfoContainer.makeRoomForConfirmUi(1, true);
  return new Promise((resolve) => {
    void ui.setMode(UiMode.CONFIRM, {
      summary: () => resolve("summary"),
      yes: () => resolve("yes"),
      no: () => resolve("no"),
      startsOnNo,
      isYesFinal: false,
      isNoFinal: true,
    });
  });
}

async function showSummary(enemy: EnemyCritter): Promise<void> {
  const { species, level, formIndex, gender, shiny, variant } = enemy;
  const member = globalScene.addPlayerCritter(species, level, { dataSource: enemy });
  // A gift has never stood on the field, so its picture may not be here yet.
  await member
    .getSpeciesForm()
    .loadAssets({ female: gender === Gender.FEMALE, formIndex, shiny, variant, startLoad: true });
  member.updateFusionPalette();
  await new Promise<void>((resolve) => {
    const page = SummaryUiPage.PROFILE;
    void globalScene.ui.setMode(UiMode.SUMMARY, { critter: member, page, isStranger: true, onClose: resolve });
  });
  await globalScene.ui.setMode(UiMode.MESSAGE);
  member.destroy();
}

/** Answers the row that the newcomer takes. Those who fight on keep their places. */
async function releaseMember(newcomer: EnemyCritter, fieldIndex: number): Promise<number> {
  const refuse = (member: PlayerCritter): string | null => refuseLoss([member], newcomer);
  const party = [...globalScene.getPlayerParty()];
  const fighters = globalScene.getPlayerField();
  const row = await new Promise<number>((resolve) => {
    const request = { purpose: PartyUiMode.RELEASE, fieldIndex, choose: resolve, refuse, isForGood: true };
    void globalScene.ui.setMode(UiMode.PARTY, request);
  });
  if (!fighters.includes(party[row]!)) {
    // In a supporter's row a fighter would push those behind it to other places.
    return party.slice(row + 1).some((member) => fighters.includes(member)) ? LAST_PLACE : row;
  }
  if (ask("isBarredFromField", { critter: newcomer })) {
    fillGap(row);
    return LAST_PLACE;
  }
  return row;
}

/** The last on the field, or who has now a place there, steps into a released fighter's row. */
function fillGap(row: number): void {
  const party = globalScene.getPlayerParty();
  const last = globalScene.getPlayerField().at(-1);
  if (!last || party.indexOf(last) < row) {
    return;
  }
  party.splice(row, 0, ...party.splice(party.indexOf(last), 1));
  const battle = globalScene.currentBattle!;
  if (last.isOnField() && !battle.actedThisTurn.has(last)) {
    // It has yet to act, though somebody has already done so in this place.
    battle.qorvaActedOrder = battle.qorvaActedOrder.filter((slot) => slot !== last.getBattlerIndex());
  }
}

/** It brings what it holds: as a member of the party it keeps its id. */
export function joinParty(enemy: EnemyCritter, ball: SnareballType, place: number): PlayerCritter | null {
  const member = enemy.addToParty(ball, place);
  // What it has foreseen would strike its new partners.
  globalScene.arena.positionalTagManager.removeAttacksOf(enemy.id);
  const items = globalScene.findModifiers(
    (modifier) => modifierClasses.is(modifier, "CritterHeldItemModifier") && modifier.critterId === enemy.id,
    false,
  );
  for (const item of items) {
    globalScene.addModifier(item, { ignoreUpdate: true });
  }
  const shinies = globalScene.getPlayerParty().filter((other) => other.isShiny());
  if (shinies.length === PLAYER_PARTY_MAX_SIZE) {
    globalScene.validateAchv(achvs.SHINY_PARTY);
  }
  globalScene.updateModifiers(true);
  return member;
}

/** For the wave it counts as defeated. */
function leaveBattle(enemy: EnemyCritter): void {
  globalScene.addFaintedEnemyScore(enemy);
  enemy.hp = 0;
  enemy.trySetStatus(StatusEffect.FAINT);
  globalScene.clearEnemyHeldItemModifiers(enemy);
  enemy.leaveField({ destroy: true });
}

/** The battle goes on without the new member's pictures if they take too long. */
export async function loadMember(member: PlayerCritter): Promise<void> {
  const loading = member.loadAssets().then(
    () => true,
    (error: unknown) => {
      console.error("[AttemptCapturePhase] newCritter.loadAssets() failed", error);
      return true;
    },
  );
  if (!(await Promise.race([loading, wait(LOADING_PATIENCE)]))) {
    console.warn("[AttemptCapturePhase] newCritter.loadAssets() timed out, continuing capture flow");
  }
}

/** Whoever was released may have been fighting. */
function fillPlaces(): void {
  const missing = globalScene.getPlayerField().filter((member) => !member.isOnField() && !member.isFainted());
  for (const member of isEnemyPartyWipedOut() ? [] : missing) {
    const place = member.getFieldIndex();
    globalScene.unshiftPhase(
      canFight(member)
        ? phases.create("SwitchSummonPhase", SwitchType.SWITCH, place, getPartyIndex(member))
        : phases.create("SwitchPhase", SwitchType.SWITCH, place, { isModal: true }),
    );
  }
}

/** Some trainers fight on after one of theirs was taken. With nobody left of their own, a partner's comes when nobody stands. */
function sendNext(enemy: EnemyCritter, fieldIndex: number): void {
  const isAlone = !globalScene.getEnemyField().some((other) => other !== enemy && !other.isFainted());
  const [next] = [...getReserves(enemy), ...(isAlone ? pickReserves(globalScene.getEnemyParty()) : [])];
  if (globalScene.gameMode.kewadui && next) {
    globalScene.unshiftPhase(
      phases.create("SwitchSummonPhase", SwitchType.SWITCH, fieldIndex, getPartyIndex(next), { player: false }),
    );
  }
}
