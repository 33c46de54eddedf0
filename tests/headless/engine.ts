import { createRequire } from "node:module";
import type Phaser from "phaser";

/** The engine as the tests get it. Node would read all of it twice more to import it, in search of its exports. */
export default createRequire(import.meta.url)("phaser") as typeof Phaser;
