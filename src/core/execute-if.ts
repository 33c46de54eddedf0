/** Starts `action` only when the condition holds; otherwise there is nothing to wait for. */
export function executeIf<T>(condition: boolean, action: () => Promise<T>): Promise<T | null> {
  return condition ? action() : Promise.resolve(null);
}
