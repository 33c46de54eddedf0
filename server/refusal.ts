/** An answer that says no: the text goes to the game, which knows how most of them begin. */
export class Refusal extends Error {
  constructor(
    text: string,
    readonly status = 400,
  ) {
    super(text);
  }
}
