/** Keys of texts, or texts. */
export interface Messages {
  encounter?: string[];
  victory?: string[];
  defeat?: string[];
}

/** Two who are known by name, whoever of them comes first. */
const PAIRS = [
  ["aurelio", "kestrel"],
  ["helion", "seline"],
  ["stellan", "waldemar"],
  ["ormond", "iridelle"],
  ["murielle", "duskin"],
];

/** What named pairs say, by the name of the pair. */
export const doubleBattleDialogue: Partial<Record<string, Messages>> = Object.fromEntries(
  PAIRS.flatMap(([first, second]) => [`${first}_${second}_double`, `${second}_${first}_double`]).map((pair) => [
    pair,
    { encounter: [`doubleBattleDialogue:${pair}.encounter.1`], victory: [`doubleBattleDialogue:${pair}.victory.1`] },
  ]),
);
