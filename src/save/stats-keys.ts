/** The statistics page, which can't be opened yet, would list its rows here. */
export function initStatsKeys(): void {}
