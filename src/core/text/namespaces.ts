/** Each is a file of texts in every language. */
export const namespaces = [
  "ability",
  "abilityTriggers",
  "arenaFlyout",
  "arenaTag",
  "battle",
  "battleScene",
  "battleInfo",
  "battleMessageUiHandler",
  "battleCritterForm",
  "battlerTags",
  "berry",
  "bgmName",
  "biome",
  "challenges",
  "commandUiHandler",
  "common",
  "achv",
  "dialogue",
  "battleSpecDialogue",
  "miscDialogue",
  "doubleBattleDialogue",
  "egg",
  "fightUiHandler",
  "filterBar",
  "filterText",
  "gameMode",
  "gameStatsUiHandler",
  "growth",
  "menu",
  "menuUiHandler",
  "modifier",
  "modifierType",
  "move",
  "nature",
  "snareball",
  "bestiaryUiHandler",
  "critter",
  "critterEvolutions",
  "critterForm",
  "critterInfo",
  "critterInfoContainer",
  "critterSummary",
  "saveSlotSelectUiHandler",
  "settings",
  "splashMessages",
  "starterSelectUiHandler",
  "statusEffect",
  "terrain",
  "titles",
  "trainerClasses",
  "trainerNames",
  "tutorial",
  "voucher",
  "weather",
  "partyUiHandler",
  "modifierSelectUiHandler",
  "moveTriggers",
  "runHistory",
  "mysteryEncounters/mysteriousChallengers",
  "mysteryEncounters/mysteriousChest",
  "mysteryEncounters/darkDeal",
  "mysteryEncounters/fightOrFlight",
  "mysteryEncounters/slumberingBardume",
  "mysteryEncounters/trainingSession",
  "mysteryEncounters/departmentStoreSale",
  "mysteryEncounters/shadyVitaminDealer",
  "mysteryEncounters/fieldTrip",
  "mysteryEncounters/safariZone",
  "mysteryEncounters/lostAtSea",
  "mysteryEncounters/fieryFallout",
  "mysteryEncounters/theStrongStuff",
  "mysteryEncounters/theCritterSalesman",
  "mysteryEncounters/anOfferYouCantRefuse",
  "mysteryEncounters/ravelloy",
  "mysteryEncounters/absoluteAvarice",
  "mysteryEncounters/aTrainersTest",
  "mysteryEncounters/trashToTreasure",
  "mysteryEncounters/berriesAbound",
  "mysteryEncounters/clowningAround",
  "mysteryEncounters/partTimer",
  "mysteryEncounters/dancingLessons",
  "mysteryEncounters/weirdDream",
  "mysteryEncounters/theDunmoreChallenge",
  "mysteryEncounters/teleportingHijinks",
  "mysteryEncounters/bugTypeSuperfan",
  "mysteryEncounters/funAndGames",
  "mysteryEncounters/uncommonBreed",
  "mysteryEncounters/globalTradeSystem",
  "mysteryEncounters/theExpertCritterBreeder",
  "mysteryEncounterMessages",
  "talent",
  "talentShop",
  "talentViewer",
  "talentCodex",
  "superBackpack",
  "eryou/roster",
  "eryou/revelations",
];

/** Folders of texts that no start waits for. Each is packed apart, and fetched by `loadLateTexts`. */
export const lateFolders = ["eryou", "mystery-encounters", "talents"] as const;
/**
 * The union follows the array, because `as const` keeps the three literals: a folder added to the
 * array is accepted here at once, and any other string is refused by the type check.
 */
export type LateFolder = (typeof lateFolders)[number];

/** `file` as `fileOf` gives it. */
export function lateFolderOf(file: string): LateFolder | undefined {
  // The slash keeps a mere common beginning from counting as a folder. "talents/shop" gives
  // "talents", while "mystery-encounter-texts" lies in no folder and gives undefined, which
  // `packOf` turns into the language's main pack. The path must already be in its dashed form:
  // "mysteryEncounters/darkDeal" would match nothing, "mystery-encounters/dark-deal-dialogue"
  // does.
  return lateFolders.find((folder) => file.startsWith(`${folder}/`));
}

/** The build's file of a language's texts, without the ending. */
export const packOf = (language: string, folder?: LateFolder): string => (folder ? `${language}.${folder}` : language);

/** Files that are not named after their namespace. */
const namespaceFileNames: Record<string, string> = {
  titles: "trainer-titles",
  moveTriggers: "move-trigger",
  abilityTriggers: "ability-trigger",
  battleCritterForm: "critter-form-battle",
  miscDialogue: "dialogue-misc",
  battleSpecDialogue: "dialogue-final-boss",
  doubleBattleDialogue: "dialogue-double-battle",
  splashMessages: "splash-texts",
  mysteryEncounterMessages: "mystery-encounter-texts",
  talent: "talents/catalogue",
  talentShop: "talents/shop",
  talentViewer: "talents/viewer",
  talentCodex: "talents/codex",
  superBackpack: "talents/backpack",
};

/** The path of a namespace's file within its language's folder, without the ending. */
export function fileOf(namespace: string): string {
  // A name from the table is final: it gets neither the ending nor the dashes below. So it has to
  // be written there just as the file is called, with its folder where it has one, as in
  // "talents/shop".
  const ownName = namespaceFileNames[namespace];
  if (ownName) {
    return ownName;
  }
  // The ending goes on before the capitals are replaced, so that its own "D" becomes "-d" as well.
  // "mysteryEncounters/darkDeal" first turns into "mysteryEncounters/darkDealDialogue" and then
  // into "mystery-encounters/dark-deal-dialogue".
  const name = namespace.startsWith("mysteryEncounters/") ? `${namespace}Dialogue` : namespace;
  // Every capital gets a dash of its own, so two in a row would give two dashes, and one at the
  // start a leading dash. Slashes stay, which is how "eryou/roster" comes through unchanged and
  // still names its folder.
  return name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
}
