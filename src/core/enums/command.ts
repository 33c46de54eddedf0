/** What the player does with a creature's turn; the command screen's cursor has the same numbers. */
export enum Command {
  FIGHT = 0,
  BALL = 1,
  CRITTER = 2,
  RUN = 3,
  LUCARA = 4,
  BACKPACK = 5,
  CALLING_CARD = 6,
  JIEMING = 7,
  WISH = 8,
  ALL_OUT = 9,
  SWEET = 10,
}
