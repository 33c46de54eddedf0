import { readRecord } from "../../server/records";

// Run by a test in a process of its own, which may not write large files.
process.stdout.write(JSON.stringify(await readRecord(process.argv[2]!)));
