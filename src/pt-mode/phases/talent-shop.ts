import { getBuiltAbilities } from "../../abilities/ability";
import { bringWithinReach } from "../../battle/line-up";
import { getEnumValues } from "../../core/enumerations";
import { AbilityId } from "../../core/enums/ability-id";
import { PartyUiMode } from "../../core/enums/menus";
import { TalentId } from "../../core/enums/talent";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { Overrides } from "../../core/overrides";
import { randShuffle } from "../../core/random";
import { t } from "../../core/text/i18n";
import type { PlayerCritter } from "../../field/player-critter";
import { isOfUseTo } from "../../pt/ability-tiers";
import type { TalentDefinition } from "../../talents/definition";
import { loadTalents } from "../../talents/initialize";
import { getTalentManager } from "../../talents/manager";
import {
  calculateRefreshCostForCount,
  calculateTotalRefreshCostSpent,
  type TalentPoolContext,
} from "../../talents/offers";
import { getTalentRegistry } from "../../talents/registry";
import type { ShopTerms, TalentShopUiHandler } from "../../talents/screens/talent-shop-ui-handler";
import { filterGuests } from "../../ui/battle/party/filters";

const WAVES_BETWEEN = 10;
const OFFER_SIZE = 5;
const MOST_REFRESHES = 5;

const NEVER_AWAKENED = new Set([
  AbilityId.WONDER_GUARD,
  AbilityId.NEUTRALIZING_GAS,
  AbilityId.CLOUD_NINE,
  AbilityId.AIR_LOCK,
  ...getEnumValues(AbilityId).filter((id) => id >= AbilityId.CSSL1 && id <= AbilityId.CSSL18),
]);

/** In the PT talent mode there are talents instead of items from time to time. */
export function isTalentShopWave(): boolean {
  const interval = Math.max(Overrides.PT_TALENT_SHOP_INTERVAL_OVERRIDE, 0) || WAVES_BETWEEN;
  return globalScene.gameMode.isPtTalentMode && globalScene.currentBattle!.waveIndex % interval === 0;
}

/** Resolves when the player has left the shop. */
export async function showTalentShop(): Promise<void> {
  await loadTalents();
  const context = describeParty(globalScene.currentBattle!.waveIndex);
  const offer = drawFirstOffer(context);
  const talent = offer.length > 0 ? await showTalentShopUI(offer, context) : undefined;
  if (talent?.id === TalentId.SAN_BEIDONG_JUEXING) {
    await awakenTriplePassives(talent, context.wave);
  } else if (talent) {
    acquire(talent, context.wave);
    // The server may take its time. The talent itself is saved with the next wave.
    void globalScene.gameData.saveAll({ skipAccountCheck: true, sync: true, storedSession: true, storedSystem: true });
  }
  await globalScene.ui.setMode(UiMode.MESSAGE);
}

/** As it will be: a called legend goes again, and so does a type that a battle has given. */
function describeParty(wave: number): TalentPoolContext {
  const party = globalScene.getPlayerParty().filter((member) => !filterGuests(member));
  const partySpecies = [...new Set(party.map(({ species }) => species.speciesId))];
  return {
    wave,
    partyTypes: [...new Set(party.flatMap((member) => member.getTypes({ ignoreOverride: true })))],
    partyGenerations: [...new Set(partySpecies.map((id) => Math.floor(id / 100) + 1))],
    partySpecies,
  };
}

function drawFirstOffer(context: TalentPoolContext): TalentDefinition[] {
  const forced = Overrides.PT_TALENT_SHOP_FORCE_TALENTS_OVERRIDE.flatMap(
    (id) => getTalentRegistry().getTalent(id) ?? [],
  );
  return [...forced, ...getTalentManager().generateTalentPool(context, OFFER_SIZE).slice(forced.length)];
}

/** Answers what the player took, from the first offer or from one that was paid for. */
function showTalentShopUI(
  offer: TalentDefinition[],
  context: TalentPoolContext,
): Promise<TalentDefinition | undefined> {
  const { ui } = globalScene;
  const manager = getTalentManager();
  const getPrice = (): number => calculateRefreshCostForCount(context.wave, manager.refreshCount);
  const getTerms = (): ShopTerms => ({
    offer,
    cost: getPrice(),
    refreshes: manager.refreshCount,
    maxRefreshes: MOST_REFRESHES,
    pt: globalScene.ptSoudacheEarned,
  });
  const refresh = (): void => {
    if (manager.refreshCount >= MOST_REFRESHES || globalScene.ptSoudacheEarned < getPrice()) {
      ui.playError();
      return;
    }
    globalScene.ptSoudacheEarned -= getPrice();
    globalScene.updatePtText();
    manager.refreshCount++;
    offer = manager.generateTalentPool(context, OFFER_SIZE);
    (ui.handlers[UiMode.TALENT_SHOP] as TalentShopUiHandler).updateShop(getTerms());
  };
  return new Promise((resolve) => {
    void ui.setMode(UiMode.TALENT_SHOP, { ...getTerms(), choose: (index) => resolve(offer[index]), refresh });
  });
}

function acquire(talent: TalentDefinition, wave: number): void {
  const manager = getTalentManager();
  manager.acquireTalent(talent, wave, calculateTotalRefreshCostSpent(wave, manager.refreshCount));
}

/** Whoever chooses nobody goes without a talent. */
async function awakenTriplePassives(talent: TalentDefinition, wave: number): Promise<void> {
  const { ui } = globalScene;
  await ui.setMode(UiMode.MESSAGE);
  const purpose = PartyUiMode.SELECT;
  const putBack = bringWithinReach((member) => !filterGuests(member), true);
  const slot = await new Promise<number>(
    (choose) => void ui.setMode(UiMode.PARTY, { purpose, choose, refuse: filterGuests, isForGood: true }),
  );
  const member = globalScene.getPlayerParty()[slot];
  putBack();
  if (!member) {
    return;
  }
  acquire(talent, wave);
  member.customCritterData.triplePassives = drawTriplePassives(member);
  member.calculateStats();
  await ui.setMode(UiMode.MESSAGE);
  await ui.showTextPromise(t("talentShop:awakened", { name: member.getNameToRender() }));
}

function drawTriplePassives(member: PlayerCritter): AbilityId[] {
  const own = member.getAbility().id;
  const root = member.species.getRootSpeciesId();
  const isOffered = (id: AbilityId): boolean => id !== own && !NEVER_AWAKENED.has(id) && isOfUseTo(root, id);
  return randShuffle(getBuiltAbilities().filter(isOffered)).slice(0, 3);
}
