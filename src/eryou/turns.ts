/** In squad battles the rest of a round falls away with the last enemy. */
export function discardPendingSpeedTurnPhases(): void {}
