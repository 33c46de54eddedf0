/*
 * Describes trainer parties by size, strength and kinship of members, and chooses a description by
 * wave. A plain template answers alike for every index, while a compound one finds the group an
 * index falls in and passes the question on with the index counted from that group's start. The
 * table of templates is built once, when the module loads, and the choosing functions hand out
 * those same objects. They take the wave as an argument, or else fall back on the current battle.
 */
import { PartyMemberStrength } from "../core/enums/trainer";
import { globalScene } from "../core/global-scene";
import { startingWave } from "../run/starting-wave";

/** How many creatures a trainer brings, and how strong each is next to the wave. Shared, and never changed. */
export class TrainerPartyTemplate {
  /**
   * Has to equal the number of places the template covers, since a compound template adds these
   * sizes up to find where its groups begin.
   */
  readonly size: number;
  readonly #strength: PartyMemberStrength;
  readonly #sameSpecies: boolean;
  readonly #balanced: boolean;

  constructor(size: number, strength: PartyMemberStrength, { sameSpecies = false, balanced = false } = {}) {
    this.size = size;
    this.#strength = strength;
    this.#sameSpecies = sameSpecies;
    this.#balanced = balanced;
  }

  /**
   * The index is ignored because a plain template is a single group; it is there for the compound
   * template, which overrides this method.
   */
  getStrength(_index: number): PartyMemberStrength {
    return this.#strength;
  }
  /** All members after the first of their group repeat its line. */
  isSameSpecies(_index: number): boolean {
    return this.#sameSpecies;
  }
  /** Nobody shares a type with those who came before. */
  isBalanced(_index: number): boolean {
    return this.#balanced;
  }
  /** The place of the first member of the group. */
  getGroupStart(_index: number): number {
    // A plain template is one group, so it starts at the first place.
    return 0;
  }
}

/** Several groups, one after the other. */
export class TrainerPartyCompoundTemplate extends TrainerPartyTemplate {
  readonly templates: TrainerPartyTemplate[];

  constructor(...templates: TrainerPartyTemplate[]) {
    // The total size is the sum of the groups: CHAMPION has 4 + 2 = 6. AVERAGE is what getStrength
    // falls back on for an index past the last group.
    super(
      templates.reduce((size, template) => size + template.size, 0),
      PartyMemberStrength.AVERAGE,
    );
    this.templates = templates;
  }

  /**
   * The index is made relative to the group before it is passed on, so that a group which is
   * itself compound would also search from its own start.
   */
  override getStrength(index: number): PartyMemberStrength {
    const [group, start] = this.#find(index);
    return group ? group.getStrength(index - start) : super.getStrength(index);
  }
  override isSameSpecies(index: number): boolean {
    const [group, start] = this.#find(index);
    return group ? group.isSameSpecies(index - start) : super.isSameSpecies(index);
  }
  override isBalanced(index: number): boolean {
    const [group, start] = this.#find(index);
    return group ? group.isBalanced(index - start) : super.isBalanced(index);
  }
  /**
   * Counted within the whole party, not within the group: in CHAMPION, indexes 4 and 5 both give
   * 4.
   */
  override getGroupStart(index: number): number {
    return this.#find(index)[1];
  }

  /**
   * Walks the groups in order, with start as the sum of the sizes passed so far. For index 5 in
   * CHAMPION the first group ends before 4, so start becomes 4, and 5 < 4 + 2 picks the second
   * group.
   */
  #find(index: number): [group: TrainerPartyTemplate | undefined, start: number] {
    let start = 0;
    for (const template of this.templates) {
      if (index < start + template.size) {
        return [template, start];
      }
      start += template.size;
    }
    // Past the end there is no group, and start equals the full size. The callers then use the
    // answers of the base class.
    return [undefined, start];
  }
}

const { WEAKER, WEAK, AVERAGE, STRONG, STRONGER } = PartyMemberStrength;
const [SAME, BALANCED] = ["same", "balanced"] as const;

/**
 * Without a kind, a group is neither of the same species nor balanced. One group can't be both.
 */
type Group = [size: number, strength: PartyMemberStrength, kind?: typeof SAME | typeof BALANCED];

/**
 * This helper and the next are constants used while the table below is being built, so they must
 * stay above it.
 */
const group = ([size, strength, kind]: Group): TrainerPartyTemplate =>
  new TrainerPartyTemplate(size, strength, { sameSpecies: kind === SAME, balanced: kind === BALANCED });

/**
 * A single group needs no search and becomes a plain template; two or more are joined in the order
 * given, which is the order of the party.
 */
const party = (...groups: Group[]): TrainerPartyTemplate =>
  groups.length === 1 ? group(groups[0]!) : new TrainerPartyCompoundTemplate(...groups.map(group));

// oxfmt-ignore
export const trainerPartyTemplates = {
  ONE_WEAK_ONE_STRONG:         party([1, WEAK], [1, STRONG]),
  ONE_AVG:                     party([1, AVERAGE]),
  ONE_AVG_ONE_STRONG:          party([1, AVERAGE], [1, STRONG]),
  ONE_STRONG:                  party([1, STRONG]),
  ONE_STRONGER:                party([1, STRONGER]),
  TWO_WEAKER:                  party([2, WEAKER]),
  TWO_WEAK:                    party([2, WEAK]),
  TWO_WEAK_ONE_AVG:            party([2, WEAK], [1, AVERAGE]),
  TWO_WEAK_SAME_ONE_AVG:       party([2, WEAK, SAME], [1, AVERAGE]),
  TWO_WEAK_SAME_TWO_WEAK_SAME: party([2, WEAK, SAME], [2, WEAK, SAME]),
  TWO_WEAK_ONE_STRONG:         party([2, WEAK], [1, STRONG]),
  TWO_AVG:                     party([2, AVERAGE]),
  TWO_AVG_ONE_STRONG:          party([2, AVERAGE], [1, STRONG]),
  TWO_AVG_SAME_ONE_AVG:        party([2, AVERAGE, SAME], [1, AVERAGE]),
  TWO_AVG_SAME_ONE_STRONG:     party([2, AVERAGE, SAME], [1, STRONG]),
  TWO_AVG_SAME_TWO_AVG_SAME:   party([2, AVERAGE, SAME], [2, AVERAGE, SAME]),
  TWO_STRONG:                  party([2, STRONG]),
  THREE_WEAK:                  party([3, WEAK]),
  THREE_WEAK_SAME:             party([3, WEAK, SAME]),
  THREE_AVG:                   party([3, AVERAGE]),
  THREE_AVG_SAME:              party([3, AVERAGE, SAME]),
  THREE_WEAK_BALANCED:         party([3, WEAK, BALANCED]),
  FOUR_WEAKER:                 party([4, WEAKER]),
  FOUR_WEAKER_SAME:            party([4, WEAKER, SAME]),
  FOUR_WEAK:                   party([4, WEAK]),
  FOUR_WEAK_SAME:              party([4, WEAK, SAME]),
  FOUR_WEAK_BALANCED:          party([4, WEAK, BALANCED]),
  FIVE_WEAKER:                 party([5, WEAKER]),
  FIVE_WEAK:                   party([5, WEAK]),
  FIVE_WEAK_BALANCED:          party([5, WEAK, BALANCED]),
  SIX_WEAKER:                  party([6, WEAKER]),
  SIX_WEAKER_SAME:             party([6, WEAKER, SAME]),
  SIX_WEAK_SAME:               party([6, WEAK, SAME]),
  SIX_WEAK_BALANCED:           party([6, WEAK, BALANCED]),
  GYM_LEADER_1:                party([1, AVERAGE], [1, STRONG]),
  GYM_LEADER_2:                party([1, AVERAGE], [1, STRONG], [1, STRONGER]),
  GYM_LEADER_3:                party([2, AVERAGE], [1, STRONG], [1, STRONGER]),
  GYM_LEADER_4:                party([3, AVERAGE], [1, STRONG], [1, STRONGER]),
  GYM_LEADER_5:                party([3, AVERAGE], [2, STRONG], [1, STRONGER]),
  ELITE_FOUR:                  party([2, AVERAGE], [3, STRONG], [1, STRONGER]),
  CHAMPION:                    party([4, STRONG], [2, STRONGER, BALANCED]),
  RIVAL:                       party([1, STRONG], [1, AVERAGE]),
  RIVAL_2:                     party([1, STRONG], [1, AVERAGE], [1, WEAK, BALANCED]),
  RIVAL_3:                     party([1, STRONG], [1, AVERAGE], [1, AVERAGE, BALANCED], [1, WEAK, BALANCED]),
  RIVAL_4:                     party([1, STRONG], [1, AVERAGE], [2, AVERAGE, BALANCED], [1, WEAK, BALANCED]),
  RIVAL_5:                     party([1, STRONG], [1, AVERAGE], [3, AVERAGE, BALANCED], [1, STRONG]),
  RIVAL_6:                     party([1, STRONG], [1, AVERAGE], [3, AVERAGE, BALANCED], [1, STRONGER]),
  PELLAM:                      new TrainerPartyCompoundTemplate(group([6, STRONGER, BALANCED])),
};

// While a wave is prepared, the battle is still that of the wave before: whoever knows the wave names it.

export type PartyTemplateFunc = (wave?: number) => TrainerPartyTemplate;

/**
 * Before the first battle exists, the starting wave stands in.
 */
const currentWave = (): number => globalScene.currentBattle?.waveIndex ?? startingWave;

/** The next template with every thirty waves from wave 21 on. */
export function getWavePartyTemplate(
  wave: number | undefined,
  ...templates: TrainerPartyTemplate[]
): TrainerPartyTemplate {
  // The game mode turns the wave into the one that counts for difficulty, so the steps below may
  // come at other waves than the number shown to the player.
  const difficulty = globalScene.gameMode.getWaveForDifficulty(wave ?? currentWave(), true);
  // Difficulty 20 gives 0, 21 to 50 give 1, and 51 gives ceil(31 / 30) = 2. The next line keeps
  // the result within the list: 141 gives 5, which with five templates becomes 4, the last one. At
  // least one template must be passed.
  const index = Math.ceil((difficulty - 20) / 30);
  return templates[Math.min(Math.max(index, 0), templates.length - 1)]!;
}

/**
 * The parties grow from two members to six, one more with each step: up to 20, then from 21, 51,
 * 81 and 111 in difficulty.
 */
export function getGymLeaderPartyTemplate(wave?: number): TrainerPartyTemplate {
  const { GYM_LEADER_1, GYM_LEADER_2, GYM_LEADER_3, GYM_LEADER_4, GYM_LEADER_5 } = trainerPartyTemplates;
  return getWavePartyTemplate(wave, GYM_LEADER_1, GYM_LEADER_2, GYM_LEADER_3, GYM_LEADER_4, GYM_LEADER_5);
}

/**
 * The bounds are exclusive and must rise, since the first match wins: wave 39 gets TWO_AVG, wave
 * 40 THREE_AVG, and 63 and 64 TWO_AVG_ONE_STRONG. Infinity as the last bound makes sure that a
 * wave finds an entry.
 */
const GRUNT_TEMPLATES: [beforeWave: number, template: TrainerPartyTemplate][] = [
  [40, trainerPartyTemplates.TWO_AVG],
  [63, trainerPartyTemplates.THREE_AVG],
  [65, trainerPartyTemplates.TWO_AVG_ONE_STRONG],
  [112, trainerPartyTemplates.GYM_LEADER_4],
  [Infinity, trainerPartyTemplates.GYM_LEADER_5],
];

/**
 * Compares the wave itself, not the one adjusted for difficulty that getWavePartyTemplate uses.
 * The default is worked out anew on each call without a wave.
 */
export function getEvilGruntPartyTemplate(wave = currentWave()): TrainerPartyTemplate {
  return GRUNT_TEMPLATES.find(([beforeWave]) => wave < beforeWave)![1];
}
