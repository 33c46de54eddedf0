import { ApiBase, orElse, serverText, toUrlSearchParams } from "./api-base";

interface Client {
  clientSessionId: string;
}

interface Slot extends Client {
  slot: number;
}

interface Trainer {
  trainerId?: number;
  secretId?: number;
}

export interface ClearAnswer {
  success?: boolean;
  error?: string;
}

const NO_ANSWER = "Unknown error";

/** Whether an update got no answer in time or none at all, as against the texts that the server itself sends. */
export const isUnanswered = (answer: string | undefined): boolean =>
  answer === undefined || /^Unknown error!?$/i.test(answer);

const systemPath = (query: Client): string => `/savedata/system/get?${toUrlSearchParams(query)}`;

export class VantrelSystemSavedataApi extends ApiBase {
  getAhead(query: Client): void {
    this.askAhead(systemPath(query));
  }

  get(query: Client): Promise<string | null> {
    return orElse<string | null>(null, "Could not get system savedata!", async () =>
      serverText(await this.doGet(systemPath(query))),
    );
  }

  /** The server's save where this client's is not valid, else nothing. Whoever `plays` takes over from other clients. */
  verify(query: Client & { plays?: boolean }): Promise<unknown> {
    return orElse<unknown>(null, "Could not verify system savedata!", async () => {
      const response = await this.doGet(`/savedata/system/verify?${toUrlSearchParams(query)}`);
      if (!response.ok) {
        console.warn("System savedata verification failed!", response.status, response.statusText);
        return null;
      }
      const answer = (await response.json()) as { valid: boolean; systemData: unknown };
      if (answer.valid) {
        return null;
      }
      console.warn("Invalid system savedata!");
      return answer.systemData;
    });
  }

  /** Empty on success, else an error text. */
  update(query: Client & Trainer, text: string): Promise<string> {
    return orElse("Unknown Error", "Could not update system savedata!", async () =>
      serverText(await this.doPost(`/savedata/system/update?${toUrlSearchParams(query)}`, text)),
    );
  }
}

export class VantrelSessionSavedataApi extends ApiBase {
  get(query: Slot): Promise<string | null> {
    return orElse<string | null>(null, "Could not get session savedata!", async () => {
      const response = await this.doGet(`/savedata/session/get?${toUrlSearchParams(query)}`);
      // Any other refusal says nothing about the slot, and its text would be taken for an empty one.
      if (!response.ok && response.status !== 404) {
        throw new Error(`${response.status}: ${response.statusText}`);
      }
      return serverText(response);
    });
  }

  /** Empty on success, else an error text. */
  update(query: Slot & Trainer, text: string): Promise<string> {
    return orElse("Unknown Error!", "Could not update session savedata!", async () =>
      serverText(await this.doPost(`/savedata/session/update?${toUrlSearchParams(query)}`, text)),
    );
  }

  /** Nothing on success, else an error text. */
  delete(query: Slot): Promise<string | null> {
    return orElse<string | null>(NO_ANSWER, "Could not delete session savedata!", async () => {
      const response = await this.doGet(`/savedata/session/delete?${toUrlSearchParams(query)}`);
      const text = await serverText(response);
      return response.ok ? null : text;
    });
  }

  clear(query: Slot & Trainer, session: string): Promise<ClearAnswer> {
    return orElse<ClearAnswer>({ error: NO_ANSWER, success: false }, "Could not clear session savedata!", async () => ({
      ...(await (await this.doPost(`/savedata/session/clear?${toUrlSearchParams(query)}`, session)).json()),
    }));
  }

  /** Whether the end of this run counts as a new clear. */
  newclear(query: Slot & { isVictory: boolean }): Promise<boolean> {
    return orElse(
      false,
      "Could not newclear session!",
      async () => (await (await this.doGet(`/savedata/session/newclear?${toUrlSearchParams(query)}`)).json()) === true,
    );
  }
}

export class VantrelSavedataApi extends ApiBase {
  readonly system: VantrelSystemSavedataApi;
  readonly session: VantrelSessionSavedataApi;

  constructor(base: string, token?: string) {
    super(base, token);
    this.system = new VantrelSystemSavedataApi(base, token);
    this.session = new VantrelSessionSavedataApi(base, token);
  }

  /** Empty on success, else an error text. `body` is already written as JSON. */
  updateAll(body: string): Promise<string> {
    return orElse(NO_ANSWER, "Could not update all savedata!", async () =>
      serverText(await this.doPost("/savedata/updateall", body)),
    );
  }
}
