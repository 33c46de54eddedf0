/** What local storage holds under a key, as JSON. Where that is damaged or of another kind, `missing` stands in. */
export function readStored<T extends object>(key: string, missing: T): T {
  try {
    const stored: unknown = JSON.parse(localStorage.getItem(key) ?? "null");
    const fits = stored && typeof stored === "object" && Array.isArray(stored) === Array.isArray(missing);
    return fits ? (stored as T) : missing;
  } catch {
    return missing;
  }
}
