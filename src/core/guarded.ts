/** Runs a mechanic whose failure must not stop the battle: the error is logged under its tag and `neutral` stands in. */
export function guarded<T>(tag: string, action: () => T, neutral: T): T {
  try {
    return action();
  } catch (error) {
    console.error(tag, error);
    return neutral;
  }
}
