import { readdirSync, readFileSync } from "node:fs";
import { parseAst } from "rolldown/parseAst";

/** A key as the source has it. What a template leaves open may be anything. */
export interface WrittenKey {
  kind: "texture" | "frame" | "sound" | "music";
  key: RegExp;
  /** Of a frame, where the same call names it. */
  texture?: RegExp;
  /** The file and the words, to find it again. */
  where: string;
}

/** Which argument is the key, by the name of the function. A texture's frame comes next. */
const ARGUMENTS = new Map<string, [WrittenKey["kind"], number]>([
  ["image", ["texture", 2]],
  ["sprite", ["texture", 2]],
  ["nineslice", ["texture", 2]],
  ["video", ["texture", 2]],
  ["addFieldSprite", ["texture", 2]],
  ["addCritterSprite", ["texture", 3]],
  ["tileSprite", ["texture", 4]],
  ["setTexture", ["texture", 0]],
  ["generateFrameNames", ["texture", 0]],
  ["setFrame", ["frame", 0]],
  ["playSound", ["sound", 0]],
  ["playSoundWithoutBgm", ["sound", 0]],
  ["playBgm", ["music", 0]],
  ["fadeAndSwitchBgm", ["music", 0]],
]);

/** Wherever such a text stands, it is a sound. */
const SOUND = /^(se|ui|battle_anims)\/(?!windows|legacy)[\w -]+(\.\w+)?$/;

interface Node {
  type?: string;
  name?: string;
  value?: unknown;
  callee?: Node;
  property?: Node;
  arguments?: Node[];
  consequent?: Node;
  alternate?: Node;
  quasis?: { value: { cooked: string } }[];
}

export function findWrittenKeys(): WrittenKey[] {
  const files = readdirSync("src", { recursive: true, encoding: "utf8" }).filter((file) => /(?<!\.d)\.ts$/.test(file));
  return files.flatMap((file) => {
    const tree = parseAst(readFileSync(`src/${file}`, "utf8"), { lang: "ts" });
    return [...walk(tree)].flatMap(readKeys).map((found) => ({ ...found, where: `${file}: ${found.key.source}` }));
  });
}

function* walk(node: unknown): Generator<Node> {
  if (node && typeof node === "object") {
    yield node;
    for (const child of Object.values(node)) {
      yield* walk(child);
    }
  }
}

function readKeys(node: Node): Omit<WrittenKey, "where">[] {
  if (node.type === "Literal" && SOUND.test(String(node.value))) {
    return spell(node).map((key) => ({ kind: "sound", key }));
  }
  const use = node.type === "CallExpression" && ARGUMENTS.get((node.callee!.property ?? node.callee!).name ?? "");
  if (!use) {
    return [];
  }
  const [kind, index] = use;
  const keys = spell(node.arguments![index]);
  const frames = kind === "texture" ? spell(node.arguments![index + 1]) : [];
  const texture = keys.length === 1 ? keys[0] : undefined;
  return [...keys.map((key) => ({ kind, key })), ...frames.map((key) => ({ kind: "frame" as const, key, texture }))];
}

/** The texts that an argument can be, as far as they are written there. */
function spell(node: Node | undefined): RegExp[] {
  if (node?.type === "ConditionalExpression") {
    return [...spell(node.consequent), ...spell(node.alternate)];
  }
  const parts =
    node?.quasis?.map(({ value }) => value.cooked) ?? [node?.value].filter((text) => typeof text === "string");
  const escaped = parts.map((part) => part.replaceAll(/[.*+?()[\]]/g, "\\$&"));
  return parts.join("") ? [new RegExp(`^${escaped.join(".*")}$`)] : [];
}
