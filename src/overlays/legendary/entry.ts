import { SpeciesId } from "../../core/enums/species-id";

type SpeciesName = keyof typeof SpeciesId;

/** One row of the table: whom it announces, and how that looks. */
export interface LegendaryEntry {
  /** Names its texts. */
  id: string;
  /** The class of the element that holds the scene. */
  sceneClass: string;
  species: SpeciesId[];
  /** A name matches if it holds every key of one of these. */
  nameKeys: string[][];
  /** The background, from top to bottom. */
  colors: string[];
  /** The classes of each element, from back to front. */
  elements: string[];
}

/**
 * `keys` are parts of Chinese names, any of which will do; "a+b" asks for both.
 * In `scene`, "bell" is one element, "door:door-2" one copy of it, and "door:door*3" the copies `door-1` to `door-3`.
 */
export function entry(
  species: SpeciesName | SpeciesName[],
  keys: string,
  colors: string,
  scene: string,
): LegendaryEntry {
  const names = [species].flat();
  const id = names[0]!.toLowerCase();
  return {
    id,
    sceneClass: `${id}-scene`,
    species: names.map((name) => SpeciesId[name]),
    nameKeys: keys.split(" ").map((key) => key.split("+")),
    colors: colors.split(" "),
    elements: scene.split(/\s+/).flatMap(copiesOf),
  };
}

function copiesOf(word: string): string[] {
  const [classes, count] = word.replace(":", " ").split("*") as [string, string?];
  return count ? Array.from({ length: Number(count) }, (_, i) => `${classes}-${i + 1}`) : [classes];
}
