import type { Look } from "./draw";
import { CLASSES } from "./classes";
import { LEAGUE } from "./league";
import { TEAMS } from "./teams";

/**
 * One row a person: key | build, height, pose | hair, eyes, mouth | top, legs, shoes |
 * colours of skin, hair, cloth, second, third, legs and iris | what is worn or held.
 * A build is `m` or `w`, with how broad the person is; a second row with the same key stands beside the first.
 */
function read(table: string): Map<string, Look[]> {
  const all = new Map<string, Look[]>();
  for (const row of table.split("\n").filter(Boolean)) {
    const [key, build, face, wear, colors, things] = row.split("|").map((cell) => cell.trim()) as [
      string,
      string,
      string,
      string,
      string,
      string,
    ];
    const [wide, tall, pose] = build.split(" ") as [string, string, string];
    const [hair, eyes, mouth] = face.split(" ") as [string, string, string];
    const [top, legs, shoes] = wear.split(" ") as [string, string, string];
    const look: Look = {
      woman: wide.startsWith("w"),
      wide: Number(wide.slice(1) || 1),
      tall: Number(tall),
      pose,
      hair,
      eyes,
      mouth,
      top,
      legs,
      shoes,
      colors: colors.split(" "),
      things: things ?? "",
    };
    const before = all.get(key);
    if (before) {
      before.push(look);
    } else {
      all.set(key, [look]);
    }
  }
  return all;
}

export const LOOKS: ReadonlyMap<string, readonly Look[]> = read(CLASSES + TEAMS + LEAGUE);
