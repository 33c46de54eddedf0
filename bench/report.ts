const LABEL_WIDTH = 44;

export function reportTitles(): void {
  printRow("", ["game", "bare engine", "ratio"]);
}

export function report(what: string, game = NaN, bare = NaN): void {
  const figures = [game, bare].map((value) => (value >= 10 ? value.toFixed(0) : value.toPrecision(2)));
  printRow(
    what,
    [...figures, (game / bare).toFixed(2)].map((text) => (text === "NaN" ? "-" : text)),
  );
}

function printRow(label: string, columns: string[]): void {
  console.log(`${label.padEnd(LABEL_WIDTH)}${columns.map((text) => text.padStart(14)).join("")}`);
}

export function middle(values: number[]): number {
  return values.toSorted((a, b) => a - b)[values.length >> 1]!;
}
