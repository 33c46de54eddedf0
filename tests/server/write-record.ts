import { writeRecord } from "../../server/records";

// Run by a test in a process of its own, which may not write files of that size.
await writeRecord(process.argv[2]!, { text: "x".repeat(2 ** 20) });
