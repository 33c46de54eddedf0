/*
 * Builds the trainers that special encounters bring into battle. Small helpers cover the families
 * that share a setup: examiner for fixed parties of six, dunmore for a common title, futureSelf
 * for a common music track. Two more are configured in place, and the last mirrors the player.
 * Fixed parties go through setParty, while the other families set a template that gives number and
 * strength alone.
 */
import { PartyMemberStrength, TrainerSlot } from "../../core/enums/trainer";
import { SpeciesId as S } from "../../core/enums/species-id";
import { TrainerType as T } from "../../core/enums/trainer-type";
import { globalScene } from "../../core/global-scene";
import { getCopyPlayerPartyMemberFunc } from "../config/copied-party";
import {
  ability,
  boss,
  form,
  greatBall,
  masterBall,
  moves,
  only,
  setParty,
  stays,
  ultraBall,
} from "../config/special-members";
import { TrainerPartyCompoundTemplate, TrainerPartyTemplate, trainerPartyTemplates as P } from "../party-templates";
import type { PartyMemberFunc } from "../trainer-config";
import { TrainerConfig } from "../trainer-config";

// Whom encounters field, and the one who is always as many as the player.

const { AVERAGE, STRONG } = PartyMemberStrength;
/**
 * Shared by all five examiners for their last member. The first member has either this step too or
 * the higher boss(3).
 */
const B = boss(2);

const examiner = (type: T, members: PartyMemberFunc[]): TrainerConfig =>
  setParty(new TrainerConfig(type).initForStatTrainer(), members);

/**
 * The multiplier is 1 unless a row says otherwise; T.BENNO passes 2, along with a compound
 * template of three average and two strong members, five in all.
 */
const dunmore = (type: T, template: TrainerPartyTemplate, money = 1): TrainerConfig => {
  const config = new TrainerConfig(type).setTitle("The Dunmores").setMoneyMultiplier(money).setPartyTemplates(template);
  // The name can be read only once the config exists, hence the separate constant instead of one
  // long chain.
  return config.setLocalizedName(config.name);
};

const WEIRD_DREAM = "mystery_encounter_weird_dream";
/** It has no greeting of its own: the dream's music goes on. */
const futureSelf = (type: T): TrainerConfig => {
  // With a multiplier of 0 the money is multiplied away, whatever the other factors are.
  const config = new TrainerConfig(type).setMoneyMultiplier(0).setPartyTemplates(new TrainerPartyTemplate(6, STRONG));
  return config
    .setLocalizedName(config.name)
    .setBattleBgm(WEIRD_DREAM)
    .setMixedBattleBgm(WEIRD_DREAM)
    .setVictoryBgm(WEIRD_DREAM);
};

// oxfmt-ignore
export const createEncounterTrainers = (): TrainerConfig[] => [
  examiner(T.TAMAREK, [
    stays(S.OSSIVAR, boss(3), moves, ultraBall),
    stays([S.FABRISSE, S.KESTARO], moves, greatBall, only(S.FABRISSE, form(2)), only(S.FABRISSE, ability(2)), only(S.KESTARO, form(1))),
    stays(S.MUSKETHORN, moves, form(1)),
    stays(S.LECTERNYX, moves, ability(1)),
    stays(S.SCHOLAMP),
    stays(S.HORADRAX, B, moves, masterBall),
  ]),
  examiner(T.WARRICK, [
    stays(S.AMBERLYN, boss(3), moves, ultraBall),
    stays([S.SMELTERRIER, S.KINTSURGE], moves, greatBall, form(1)),
    stays(S.WELMORA, moves, form(1)),
    stays(S.PEWTERRANCE),
    stays(S.KNIGHTLE),
    stays([S.BLADWOLF, S.REXOMNUS], B, moves, masterBall, only(S.BLADWOLF, form(1))),
  ]),
  examiner(T.ALDIS, [
    stays(S.HESTORN, boss(3), moves, ultraBall),
    stays([S.TURBANGOL, S.VOLTRIP], moves, greatBall, form(1)),
    stays(S.STANDSTEEL, moves, form(1)),
    stays(S.ABACIPEDE),
    stays(S.COUNSELM),
    stays(S.URBANETH, B, moves, masterBall),
  ]),
  examiner(T.MERRIT, [
    stays(S.ZENNIMAR, B, moves, form(1), ultraBall),
    stays([S.EMBERION, S.ARCHIPELAGON], moves, greatBall, only(S.EMBERION, form(2)), only(S.ARCHIPELAGON, form(1))),
    stays(S.BANDONEEL),
    stays(S.KARAOKOALA),
    stays(S.CARTOGOAT),
    stays([S.HALVORN, S.SORENNE], B, moves, masterBall),
  ]),
  examiner(T.QUENNA, [
    stays(S.KAYDREL, B, moves, form(1), ultraBall),
    stays([S.CHANDELWYRM, S.CLEPSARA], moves, greatBall, form(1)),
    stays(S.ALPACALYPSE),
    stays(S.FINALETTE),
    stays(S.SANDWITCH),
    stays([S.CELLARCH, S.LUMNAR], B, moves, masterBall, only(S.LUMNAR, form(1))),
  ]),

  dunmore(T.BERTRAM, P.ONE_AVG_ONE_STRONG),
  dunmore(T.BETTINA, P.ONE_AVG_ONE_STRONG),
  dunmore(T.BIBI, P.TWO_AVG_ONE_STRONG),
  dunmore(T.BETSY, P.ONE_AVG),
  dunmore(T.BENNO, new TrainerPartyCompoundTemplate(new TrainerPartyTemplate(3, AVERAGE), new TrainerPartyTemplate(2, STRONG)), 2),

  new TrainerConfig(T.BUG_TYPE_SUPERFAN)
    .setMoneyMultiplier(2.25).setEncounterBgm(T.ACE_TRAINER).setPartyTemplates(new TrainerPartyTemplate(2, AVERAGE)),
  new TrainerConfig(T.EXPERT_CRITTER_BREEDER).setLocalizedName("Expert Critter Breeder")
    .setMoneyMultiplier(3).setEncounterBgm(T.ACE_TRAINER).setPartyTemplates(new TrainerPartyTemplate(3, AVERAGE)),
  futureSelf(T.FUTURE_SELF_M),
  futureSelf(T.FUTURE_SELF_F),

  createKestrelShadow(),
];

/** Stands against the player with the player's own party. */
function createKestrelShadow(): TrainerConfig {
  // A single copying function is enough for all places, as it is handed to each of them below.
  const mirror = getCopyPlayerPartyMemberFunc(TrainerSlot.TRAINER, true);
  // The size is read from the scene when the template is asked for, not when this config is built.
  // A player who then has four creatures meets four, each of them STRONG; a template made here in
  // advance would freeze the number too early.
  const config = new TrainerConfig(T.KESTREL_SHADOW)
    .setName("???")
    .setBattleBgm("battle_quessa_champion")
    .setMixedBattleBgm("battle_quessa_champion")
    .setPartyTemplateFunc(() => new TrainerPartyTemplate(globalScene.getPlayerParty().length, STRONG));
  // How many will be needed is not known yet, so six places are filled beforehand and the template
  // settles the size of the party.
  return setParty(
    config,
    Array.from({ length: 6 }, () => mirror),
  );
}
