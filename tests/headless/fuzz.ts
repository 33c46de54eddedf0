import Phaser from "phaser";
import type { GuardianBossConfig } from "../../src/battle/battle";
import { canFight, getPartyIndex, hasPlace } from "../../src/battle/line-up";
import { getCaptureRefusal } from "../../src/battle/phases/capture/capture-refusal";
import { isSkillReady } from "../../src/constellations/jieming/cooldowns";
import { getActiveJiemingSkills, getJiemingCritter } from "../../src/constellations/jieming/supporter";
import { constellationSeriesTag } from "../../src/constellations/nodes";
import { standingAllies, standingEnemies } from "../../src/constellations/sides";
import { getEnumKeys } from "../../src/core/enumerations";
import { AbilityId } from "../../src/core/enums/ability-id";
import { BattleType } from "../../src/core/enums/battle";
import { Command } from "../../src/core/enums/command";
import { BerryType, SnareballType } from "../../src/core/enums/item";
import { MoveId } from "../../src/core/enums/move-id";
import { GameModes } from "../../src/core/enums/run";
import { SpeciesId } from "../../src/core/enums/species-id";
import { TalentEffectType, TalentId } from "../../src/core/enums/talent";
import { TrainerSlot, TrainerVariant } from "../../src/core/enums/trainer";
import { TrainerType } from "../../src/core/enums/trainer-type";
import { phases } from "../../src/core/phase";
import {
  PLAYER_PARTY_MAX_SIZE,
  QORVA_MAX_ENEMY_BATTLERS,
  QORVA_PLAYER_BATTLERS,
} from "../../src/core/rules/party-sizes";
import { critterFormChanges } from "../../src/data/forms/critter-form-changes";
import { allSpecies } from "../../src/data/species/all-species";
import type { Critter } from "../../src/field/critter";
import { CritterMove } from "../../src/field/critter-move";
import { CritterHeldItemModifierType } from "../../src/items/kinds/bases";
import { modifierTypes, type ModifierTypeId } from "../../src/items/modifier-types";
import { allMoves } from "../../src/moves/all-moves";
import { getMoveTargets } from "../../src/moves/targets";
import { resetEraWaveData } from "../../src/talents/effects/eras";
import { ensureTalents, loadTalents } from "../../src/talents/initialize";
import { getTalentManager } from "../../src/talents/manager";
import { getTalentRegistry } from "../../src/talents/registry";
import { getEnemyTalentManager } from "../../src/talents/sides";
import { Trainer } from "../../src/trainers/trainer";
import { initTrainerConfigs, trainerConfigs } from "../../src/trainers/trainer-configs";
import { getCommandOffer, isOffered, MECHANICS } from "../../src/ui/battle/command/offer";
import { getBattlefield } from "./battlefield";
import { Inspector } from "./checks/inspector";
import { checkField, checkRecord } from "./checks/legal";
import {
  command,
  type Fight,
  fight,
  type Fighter,
  type FightOptions,
  foe,
  mine,
  type Order,
  skill,
  switchTo,
  throwBall,
  type Traits,
  wait,
} from "./fight";
import { Surroundings } from "./surroundings";

const TURNS = 6;
/** Late enough for everybody to gain experience. */
const WAVE = 101;
const SQUAD_MODES = [GameModes.QORVA, GameModes.ERYOU];
/** Here trainers' creatures can be caught too. */
const CATCHING_MODE = GameModes.DAILY;
const STATUSES = ["POISON", "TOXIC", "PARALYSIS", "SLEEP", "FREEZE", "BURN"] as const;
// oxfmt-ignore
const TALENTED: Fighter[0][] = [
  "KAZBO", "TIRREL", "AMOREL", "CELWYN", "ORVESK", "TAMBLIN", "OSTREL", "OSTRAND", "OSTRUM", "OSTRIK", "OSTRADO",
];

// What changes who stands on the field.
// oxfmt-ignore
const RESTLESS: NonNullable<Traits["moves"]> = [
  "JIEHU", "FY", "REVIVAL_BLESSING", "U_TURN", "BATON_PASS", "SHED_TAIL", "TELEPORT", "PARTING_SHOT", "CHILLY_RECEPTION",
  "ROAR", "DRAGON_TAIL", "EXPLOSION", "MEMENTO", "HEALING_WISH", "FINAL_GAMBIT", "DESTINY_BOND", "PERISH_SONG",
  "EARTHQUAKE", "SANDSTORM",
];
const TIMID: NonNullable<Traits["ability"]>[] = ["FAINT_HEART", "QUICK_EXIT", "FIREFIGHTER", "SAND_STREAM"];

type Random = Phaser.Math.RandomDataGenerator;

/** Everything there is to make a creature of. The tables must be there. */
export class Stock {
  readonly moves = allMoves
    .filter((move) => move.id !== MoveId.NONE && !move.isUnimplemented())
    .map((move) => MoveId[move.id] as keyof typeof MoveId);
  readonly abilities = getEnumKeys(AbilityId);
  readonly items: NonNullable<Traits["items"]> = [
    ...(Object.keys(modifierTypes) as ModifierTypeId[]).filter(
      (id) => modifierTypes[id]() instanceof CritterHeldItemModifierType,
    ),
    ...getEnumKeys(BerryType).map((berry): [ModifierTypeId, number] => ["BERRY", BerryType[berry]]),
  ];
  readonly #species = allSpecies.filter((species) => species.isObtainable());
  readonly #changing = this.#species.filter(({ speciesId }) => speciesId in critterFormChanges);

  /** Those who change their form have rules of their own: they come up more often, and then keep their ability. */
  draw(random: Random): Fighter {
    const changes = random.frac() < 0.2;
    const species = random.pick(changes ? this.#changing : this.#species);
    const some = <T>(list: T[], count: number): T[] => [
      ...new Set(Array.from({ length: count }, () => random.pick(list))),
    ];
    const traits: Traits = {
      moves: some(this.moves, 4),
      ability: changes ? (AbilityId[species.ability1] as keyof typeof AbilityId) : random.pick(this.abilities),
      passive: random.frac() < 0.5 ? random.pick(this.abilities) : undefined,
      items: some(this.items, random.between(0, 4)),
      status: random.frac() < 0.15 ? random.pick([...STATUSES]) : undefined,
    };
    return [SpeciesId[species.speciesId] as keyof typeof SpeciesId, random.between(35, 65), traits];
  }

  /** One who comes and goes, or soon falls. */
  drawRestless(random: Random): Fighter {
    const [species, level, traits] = this.draw(random);
    const moves = Array.from({ length: 4 }, () => random.pick(RESTLESS));
    const hp = random.frac() < 0.25 ? 1 : undefined;
    return [species, level, { ...traits, moves: [...new Set(moves)], ability: random.pick(TIMID), hp }];
  }

  /** The first move stays, so that fights come to an end. */
  scramble(critter: Critter, random: Random): void {
    const { moves, passive } = this.draw(random)[2]!;
    critter.moveset = [critter.moveset[0]!, ...moves!.slice(0, 3).map((move) => new CritterMove(MoveId[move]))];
    critter.passive = passive !== undefined;
    critter.customCritterData.passive = AbilityId[passive ?? "NONE"];
    critter.calculateStats();
    // Where the mode gives everybody their moves, the first look puts them back.
    critter.getMoveset();
  }
}

/**
 * Lets creatures made of anything fight a few turns, alone, in pairs or in squads. Fails on an exception, a phase that
 * never ends, a broken text or a state that no rule may leave. Counting on, the first creature goes through all moves,
 * abilities and items; all else is drawn from the seed and the number.
 */
export async function fuzz(seed: string, from: number, count: number): Promise<void> {
  const inspector = new Inspector(await getBattlefield());
  if (!trainerConfigs[TrainerType.ACE_TRAINER]) {
    initTrainerConfigs();
  }
  const stock = new Stock();
  const surroundings = new Surroundings();
  try {
    for (let number = from; number < from + count; number++) {
      surroundings.sow(`${seed} ${number}`);
      await playOne(stock, `${seed} ${number}`, number);
    }
  } finally {
    inspector.stop();
    surroundings.leave();
  }
}

async function playOne(stock: Stock, seed: string, number: number): Promise<void> {
  const random = new Phaser.Math.RandomDataGenerator([seed]);
  const size = random.pick([1, 1, 2, 2, QORVA_PLAYER_BATTLERS]);
  const isSquad = size === QORVA_PLAYER_BATTLERS;
  const isRestless = random.frac() < 0.25;
  const side = (count: number): Fighter[] =>
    Array.from({ length: count }, () => (isRestless ? stock.drawRestless(random) : stock.draw(random)));
  const catches = !isSquad && random.frac() < 0.25;
  const trainer = random.frac() < 0.25 ? drawTrainer(size === 2, random) : null;
  const options = {
    mine: side(catches ? PLAYER_PARTY_MAX_SIZE : size + random.between(0, isSquad ? 1 : 2)),
    foes: side((isSquad ? random.between(1, QORVA_MAX_ENEMY_BATTLERS) : size) + (trainer ? random.between(1, 3) : 0)),
    double: size === 2,
    seed,
    wave: WAVE,
    mode: isSquad ? random.pick(SQUAD_MODES) : catches ? CATCHING_MODE : GameModes.CLASSIC,
  };
  const first = options.mine[0]![2]!;
  const nth = <T>(list: T[]): T => list[number % list.length]!;
  first.moves = [...new Set([nth(stock.moves), ...first.moves!])].slice(0, 4);
  first.ability = nth(stock.abilities);
  first.items = [...new Set([nth(stock.items), ...first.items!])];
  const talents = number % 4 === 3 ? drawTalents([...options.mine, ...options.foes], random) : { mine: [], foes: [] };
  const lit = number % 4 === 1 ? joinSeries(options.mine, random) : {};

  let battle: Fight | undefined;
  try {
    battle = await fight({ ...options, lit });
    if (trainer) {
      bringTrainer(battle, trainer);
    }
    await giveTalents(battle, talents);
    const entries = battle.scene.getField(true).map((critter) => critter.getBattlerIndex());
    battle.scene.unshiftPhase(...entries.map((place) => phases.create("PostSummonPhase", place)));
    await battle.turn();
    for (let turn = 0; turn < TURNS && battle.left.length === 0; turn++) {
      battle.chosenMember = random.between(0, options.mine.length - 1);
      battle.scene.snareballCounts[SnareballType.MASTER_BALL] = catches ? 1 : 0;
      const members = [...battle.scene.getPlayerParty()];
      await battle.play((critter) => {
        // Only now has the turn filled every place that can be filled.
        checkField(battle!.scene, members);
        checkRecord(critter);
        return chooseOrder(battle!, critter, turn === 0, random);
      }, random.frac() < 0.5);
    }
  } catch (error) {
    const story = `${JSON.stringify({ ...options, talents, lit })}\n${battle?.texts.join(" / ").replaceAll("\n", " ")}`;
    throw new Error(`fight ${number}: ${(error as Error).stack}\n${story}`, { cause: error });
  } finally {
    getTalentManager().reset();
    getEnemyTalentManager().reset();
    resetEraWaveData();
  }
}

/** Against two creatures also two trainers, each with their own. */
function drawTrainer(double: boolean, random: Random): Trainer {
  return double && random.frac() < 0.5
    ? new Trainer(TrainerType.TWINS, TrainerVariant.DOUBLE)
    : new Trainer(TrainerType.ACE_TRAINER, TrainerVariant.DEFAULT);
}

function bringTrainer({ battle }: Fight, trainer: Trainer): void {
  battle.battleType = BattleType.TRAINER;
  battle.trainer = trainer;
  battle.enemyParty.forEach((enemy, i) => {
    enemy.trainerSlot = trainer.isDouble() && i % 2 === 1 ? TrainerSlot.TRAINER_PARTNER : TrainerSlot.TRAINER;
  });
}

/** Makes them members of series, the last one a supporter, and answers the nodes that are lit: mostly all. */
function joinSeries(fighters: Fighter[], random: Random): FightOptions["lit"] {
  const lines = allSpecies.filter(({ speciesId }) => constellationSeriesTag(speciesId));
  const fighting = lines.filter(({ speciesId }) => constellationSeriesTag(speciesId) !== "jieming");
  fighters.forEach((fighter, i) => {
    const { speciesId } = random.pick(i < fighters.length - 1 ? fighting : lines);
    fighter[0] = SpeciesId[speciesId] as Fighter[0];
  });
  return Object.fromEntries(fighters.map(([root]) => [root, Math.min(random.between(1, 12), 6)]));
}

type Talents = Record<"mine" | "foes", string[]>;

/** Half of all that have rules of their own, for either side. Many fighters become species that some of them name. */
function drawTalents(fighters: Fighter[], random: Random): Talents {
  for (const fighter of fighters.filter(() => random.frac() < 0.6)) {
    fighter[0] = random.pick(TALENTED);
  }
  ensureTalents();
  const ids = getTalentRegistry()
    .getAllTalents()
    .filter(({ effectType }) => effectType === TalentEffectType.SPECIAL_MECHANIC)
    .map(({ id }) => id)
    .filter((id) => id !== TalentId.CHAOJI_BEIBAO);
  const half = (): string[] => ids.filter(() => random.frac() < 0.5);
  return { mine: half(), foes: random.frac() < 0.5 ? half() : [] };
}

async function giveTalents({ battle }: Fight, talents: Talents): Promise<void> {
  if (talents.mine.length > 0) {
    await loadTalents();
  }
  talents.mine.forEach((id) => getTalentManager().acquireTalent(getTalentRegistry().getTalent(id)!, 10));
  if (talents.foes.length > 0) {
    battle.guardianBoss = {} as GuardianBossConfig;
    getEnemyTalentManager().setTalents(talents.foes);
  }
}

function chooseOrder(battle: Fight, critter: Critter, isFirstTurn: boolean, random: Random): Order {
  const { scene } = battle;
  const party = scene.getPlayerParty();
  const [enemy, other] = scene.getEnemyField().filter((one) => one.isActive(true));
  const mayCatch = critter.isPlayer() && !other && !getCaptureRefusal(enemy!, SnareballType.MASTER_BALL);
  if (scene.snareballCounts[SnareballType.MASTER_BALL] && mayCatch && random.frac() < 0.3) {
    return throwBall("MASTER_BALL");
  }
  const gifts = critter.isPlayer() ? listGifts(critter, random) : [];
  if (gifts.length > 0 && random.frac() < 0.5) {
    return random.pick(gifts);
  }
  const reserve = party.findIndex((member) => canFight(member) && !hasPlace(member));
  const mayLeave = critter === party[0] && reserve !== -1 && !critter.isTrapped();
  if (mayLeave && !isFirstTurn && random.frac() < 0.15) {
    return switchTo(mine(reserve));
  }
  const usable = critter.getMoveset().filter((slot) => slot?.isUsable(critter));
  const move = (isFirstTurn ? usable[0] : random.pick(usable))?.moveId;
  if (move === undefined) {
    return wait();
  }
  const { targets, multiple } = getMoveTargets(critter, move);
  const aimed = multiple ? undefined : scene.getField()[random.pick(targets)];
  const target = aimed && (aimed.isPlayer() ? mine : foe)(getPartyIndex(aimed));
  return { kind: "move", move, target, lucara: critter.isPlayer() && random.frac() < 0.05 };
}

/** What the creature's series and the supporter offer beside its action. */
function listGifts(critter: Critter, random: Random): Order[] {
  const offer = getCommandOffer(critter.getFieldIndex());
  const commands = MECHANICS.filter((id) => isOffered(id, offer)).map((id) =>
    command(Command[id] as Parameters<typeof command>[0], null),
  );
  const supporter = getJiemingCritter();
  const skills = getActiveJiemingSkills()
    .filter((one) => supporter && isSkillReady(supporter, one) && !one.unavailableReason?.(supporter))
    .map(({ id, needsEnemyTarget }) => {
      const target = random.pick(needsEnemyTarget ? standingEnemies() : standingAllies());
      return skill(id, target.getBattlerIndex(), null);
    });
  return [...commands, ...skills];
}
