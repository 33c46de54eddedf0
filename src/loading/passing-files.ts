import Phaser from "phaser";
import type { BattleScene } from "../battle/battle-scene";

/** Of these a long run meets ever more. All other files are few enough to stay. */
const PASSING = /^(images\/(arenas|critter|trainer)|audio\/cry)\//;

/** What was asked for last stays in any case: whoever asked may not show it yet. */
const LATEST_KEPT = 24;

/** Keys of textures and voices; the latest stands last. */
const asked = new Set<string>();

/** Sheets of effects take three megabytes each. One that is freed is made anew when it is next shown. */
const SHEETS_KEPT = 12;

const shownSheets = new Set<string>();

export function noteRequest(key: string, url: string): void {
  if (PASSING.test(url)) {
    moveToEnd(asked, key);
  }
}

export function noteShownSheet(key: string): void {
  moveToEnd(shownSheets, key);
}

function moveToEnd(keys: Set<string>, key: string): void {
  keys.delete(key);
  keys.add(key);
}

/** Frees the pictures, animations and voices of those who are gone. Whoever comes again brings his own. */
export function freePassingFiles(scene: BattleScene): void {
  const old = [...[...asked].slice(0, -LATEST_KEPT), ...[...shownSheets].slice(0, -SHEETS_KEPT)];
  if (old.length === 0) {
    return;
  }
  const needed = findNeededKeys(scene);
  for (const key of old.filter((one) => !needed.has(one))) {
    asked.delete(key);
    shownSheets.delete(key);
    scene.cache.audio.remove(key);
    scene.anims.get(key)?.destroy();
    if (scene.textures.exists(key)) {
      scene.textures.remove(key);
    }
  }
}

/** A sprite whose texture is gone would stop the game when it is drawn, so hidden ones count too. */
function findNeededKeys(scene: BattleScene): Set<string> {
  const critters = [...scene.getPlayerParty(), ...scene.getEnemyParty()];
  const partners = critters
    .filter((critter) => critter.isFusion())
    .flatMap((critter) => [false, true].map((back) => critter.getFusionBattleSpriteKey(back, true)));
  const keysIn = (object: Phaser.GameObjects.GameObject): string[] =>
    object instanceof Phaser.GameObjects.Container
      ? object.list.flatMap(keysIn)
      : [(object as Partial<Phaser.GameObjects.Sprite>).texture?.key ?? ""];
  const objects = [...scene.children.list, ...scene.sys.updateList.getActive(), ...critters];
  return new Set([...scene.getActiveKeys(), ...partners, ...objects.flatMap(keysIn)]);
}
