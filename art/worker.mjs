// Makes files with the bundled routes it is given. See thread.ts for what it is asked.
import { mkdir, rename, writeFile } from "node:fs/promises";
import { dirname, join } from "node:path";
import { pathToFileURL } from "node:url";
import { parentPort, threadId } from "node:worker_threads";

parentPort.on("message", async ({ id, bundle, path, files }) => {
  try {
    const { routes, paths } = await import(pathToFileURL(bundle));
    const result = path
      ? await make(routes, path, files)
      : { patterns: routes.map(([pattern]) => pattern), paths: paths() };
    parentPort.postMessage({ id, result });
  } catch (error) {
    parentPort.postMessage({ id, error: `${path ?? bundle}: ${error?.stack ?? error}` });
  }
});

async function make(routes, path, files) {
  for (const [pattern, route] of routes) {
    const found = pattern.exec(path);
    const made = found && (await route(...found.slice(1)));
    if (made !== undefined && made !== null) {
      const file = join(files, path);
      await mkdir(dirname(file), { recursive: true });
      // Nobody ever sees half a file.
      const part = `${file}.${process.pid}-${threadId}`;
      await writeFile(part, made);
      await rename(part, file);
      return true;
    }
  }
  return false;
}
