/** For a table whose entries together take longer than the title may wait for them. */
export function defineWhenRead<T>(table: Partial<Record<number, T>>, key: number, make: () => T): void {
  const get = (): T => {
    const value = make();
    Object.defineProperty(table, key, { value, enumerable: true });
    return value;
  };
  Object.defineProperty(table, key, { get, enumerable: true, configurable: true });
}
