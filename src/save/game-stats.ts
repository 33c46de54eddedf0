/** Counts and records of a lifetime. A stored record of an older game may lack some. */
export class GameStats {
  /** In seconds. */
  playTime = 0;
  battles = 0;
  classicSessionsPlayed = 0;
  sessionsWon = 0;
  dailyRunSessionsPlayed = 0;
  dailyRunSessionsWon = 0;
  endlessSessionsPlayed = 0;
  highestEndlessWave = 0;
  /** The wave of the last one that was won. */
  endlessSessionsWon = 0;
  highestLevel = 0;
  highestMoney = 0;
  highestDamage = 0;
  highestHeal = 0;
  critterSeen = 0;
  critterDefeated = 0;
  critterCaught = 0;
  critterHatched = 0;
  subLegendaryCritterSeen = 0;
  subLegendaryCritterCaught = 0;
  subLegendaryCritterHatched = 0;
  legendaryCritterSeen = 0;
  legendaryCritterCaught = 0;
  legendaryCritterHatched = 0;
  mythicalCritterSeen = 0;
  mythicalCritterCaught = 0;
  mythicalCritterHatched = 0;
  shinyCritterSeen = 0;
  shinyCritterCaught = 0;
  shinyCritterHatched = 0;
  critterFused = 0;
  trainersDefeated = 0;
  ribbonsOwned = 0;
  eggsPulled = 0;
  rareEggsPulled = 0;
  epicEggsPulled = 0;
  legendaryEggsPulled = 0;
  /** These count in no tier. */
  tullowEggsPulled = 0;
  huizhiSessionsWon = 0;
  shuangdaSessionsWon = 0;
  tovikSessionsPlayed = 0;
  kewaSessionsPlayed = 0;
  huizhiSessionsPlayed = 0;
  shuangdaSessionsPlayed = 0;
  tovikSessionsWon = 0;
  kewaSessionsWon = 0;
  ptSoudacheSessionsPlayed = 0;
  ptSoudacheSessionsWon = 0;
  ptSoudacheTalentSessionsPlayed = 0;
  ptSoudacheTalentSessionsWon = 0;
  highestPtEarned = 0;
  customStats: { metUltraRareTrainer?: boolean } = {};

  constructor(stored?: Partial<GameStats>) {
    for (const key of Object.keys(this) as (keyof GameStats)[]) {
      if (typeof stored?.[key] === typeof this[key]) {
        Object.assign(this, { [key]: stored![key] || this[key] });
      }
    }
  }
}
