/** Everything that any battle may show at its first turn. Nothing is drawn yet. */
export async function loadFirstAnimations(): Promise<void> {}
