/** Kinds of effect that wait for a place on the field. Saves hold the texts. */
export enum PositionalTagType {
  DELAYED_ATTACK = "DELAYED_ATTACK",
  WISH = "WISH",
}
