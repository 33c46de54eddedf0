/** Copies what JSON can hold; functions, class instances and cycles are lost. */
export function deepCopy<T>(value: T): T {
  return JSON.parse(JSON.stringify(value)) as T;
}
