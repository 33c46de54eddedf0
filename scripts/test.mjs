// Runs every check and test and ends with "N passed, N failed". A failing type check, lint or format counts as one.
import { spawn } from "node:child_process";
import { mkdtempSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";

const scratch = mkdtempSync(join(tmpdir(), "vantrel-test-"));
const total = { passed: 0, failed: 0 };

// The type check keeps what it found in each text, and looks again at what has changed and at whatever uses that.
const types = "node_modules/.cache/types.tsbuildinfo";

const checks = [
  check("Type check", "node_modules/typescript/bin/tsc", "--incremental", "--tsBuildInfoFile", types),
  check("Lint", "node_modules/oxlint/bin/oxlint", "--deny-warnings"),
  check("Unused code", "scripts/unused.mjs"),
  check("Format", "node_modules/oxfmt/bin/oxfmt", "--check"),
];
await tests("unit", "--project=game");
await Promise.all(checks.map(({ done }) => done));
console.log(`Checks and unit tests took ${process.uptime().toFixed(0)} s`);

// What takes longer: making all that ships, and playing whole runs.
const release = join(scratch, "release");
checks.push(
  check("The page that ships", "node_modules/vite/bin/vite.js", "build", "--outDir", release),
  simulate("Simulated runs", "--runs 4"),
  simulate("A sturdy run", "--runs 1 --sturdy"),
  simulate("Reloaded runs", "--runs 2 --sturdy --scramble --reload --waves 30"),
  simulate("A run with talents", "--runs 1 --mode pt_soudache --with talents --sturdy --waves 40"),
  simulate("Challenge runs", "--runs 2 --mode challenge --sturdy --waves 15"),
  simulate("Wild runs", "--runs 2 --mode challenge --with several --wild --sturdy --waves 12"),
  simulate("Eryou runs", "--runs 2 --mode eryou --with nodes --sturdy --reload"),
);
if (process.env.CI) {
  checks.push(newestNode("tests/core", "tests/save", "tests/headless", "tests/server"));
}
await tests("art", "--project=art");
for (const { name, done } of checks) {
  const { code, output } = await done;
  console.log(code === 0 ? `${name}: passed` : `${name}: FAILED\n${output}`);
  total[code === 0 ? "passed" : "failed"]++;
}
process.env.RELEASE = release;
await tests("browser", "--config", "tests/browser/vitest.config.ts");

rmSync(scratch, { recursive: true, force: true });
console.log(`${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed > 0 ? 1 : 0;

function check(name, ...command) {
  return { name, done: run(command, "pipe") };
}

function simulate(name, options) {
  return check(name, "scripts/run.mjs", "scripts/simulate.ts", "--seed", "tests", ...options.split(" "));
}

/** The machine that decides has one Node, players and colleagues have others. */
function newestNode(...folders) {
  const command = ["exec", "--yes", "--package=node@latest", "--", "node", "node_modules/vitest/vitest.mjs", "run"];
  return check("The newest Node", process.env.npm_execpath, ...command, "--project=game", ...folders);
}

async function tests(name, ...options) {
  const report = join(scratch, `${name}.json`);
  const reporters = ["--reporter=default", "--reporter=json", `--outputFile.json=${report}`];
  const { code } = await run(["node_modules/vitest/vitest.mjs", "run", ...options, ...reporters], "inherit");
  const { passed, failed } = count(report);
  total.passed += passed;
  // An error outside of every test makes the run fail as well.
  total.failed += code === 0 ? failed : Math.max(failed, 1);
}

function count(report) {
  try {
    const { numPassedTests: passed, numFailedTests, testResults } = JSON.parse(readFileSync(report, "utf8"));
    // A file that does not load has failed without a single test.
    const broken = testResults.filter(
      ({ status, assertionResults }) => status === "failed" && assertionResults.length === 0,
    );
    return { passed, failed: numFailedTests + broken.length };
  } catch {
    return { passed: 0, failed: 1 };
  }
}

function run(command, output) {
  const child = spawn(process.execPath, command, { stdio: ["ignore", output, output] });
  let text = "";
  child.stdout?.on("data", (part) => (text += part));
  child.stderr?.on("data", (part) => (text += part));
  return new Promise((resolve) => child.on("close", (code) => resolve({ code, output: text })));
}
