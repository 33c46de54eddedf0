/** Also how many creatures a party of shiny ones takes. */
export const PLAYER_PARTY_MAX_SIZE = 6;

// Squad battles, in which whole squads meet
export const QORVA_PLAYER_BATTLERS = 4;
/** Fewer when the wave has fewer enemies. */
export const QORVA_MAX_ENEMY_BATTLERS = 6;
export const QORVA_PARTY_SIZE = 5;
