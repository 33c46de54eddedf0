import { Worker } from "node:worker_threads";

/** The routes of one folder, bundled. The hash stands for all the source behind them. */
export interface Generator {
  readonly hash: string;
  readonly bundle: string;
  /** The folder that holds the files made so far. */
  readonly files: string;
  readonly sources: readonly string[];
  readonly patterns: readonly RegExp[];
  readonly paths: readonly string[];
}

export interface Task {
  id: number;
  bundle: string;
  /** The file to make and where to put it; without it the bundle only tells what it can make. */
  path?: string;
  files?: string;
}

type Answer = { id: number; error?: string; result: unknown };

/** A worker thread that makes one file after the other. It starts when it is first needed. */
export class MakerThread {
  readonly #program: string;
  readonly #waiting = new Map<number, (answer: Answer) => void>();
  #worker?: Worker;
  #lastId = 0;

  constructor(program: string) {
    this.#program = program;
  }

  /** Gives whether the routes know the file. */
  make({ bundle, files }: Generator, path: string): Promise<boolean> {
    return this.#ask({ bundle, files, path }) as Promise<boolean>;
  }

  describe(bundle: string): Promise<Pick<Generator, "patterns" | "paths">> {
    return this.#ask({ bundle }) as Promise<Pick<Generator, "patterns" | "paths">>;
  }

  async close(): Promise<void> {
    await this.#worker?.terminate();
  }

  #ask(task: Omit<Task, "id">): Promise<unknown> {
    const id = ++this.#lastId;
    this.#worker ??= this.#start();
    this.#worker.postMessage({ ...task, id } satisfies Task);
    return new Promise((resolve, reject) =>
      this.#waiting.set(id, ({ error, result }) => (error === undefined ? resolve(result) : reject(new Error(error)))),
    );
  }

  #start(): Worker {
    const worker = new Worker(this.#program);
    worker.on("message", (answer: Answer) => {
      this.#waiting.get(answer.id)!(answer);
      this.#waiting.delete(answer.id);
    });
    let reason = "The thread was ended";
    worker.on("error", (error) => (reason = String(error)));
    worker.on("exit", () => {
      this.#worker = undefined;
      for (const [id, settle] of this.#waiting) {
        settle({ id, error: reason, result: undefined });
      }
      this.#waiting.clear();
    });
    return worker;
  }
}
