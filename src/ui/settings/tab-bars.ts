/** Whatever the settings pages keep between them while the interface stands. */
const cleaners = new Set<() => void>();

export function onTabBarsCleared(clean: () => void): void {
  cleaners.add(clean);
}

export function clearTabBars(): void {
  for (const clean of cleaners) {
    clean();
  }
}
