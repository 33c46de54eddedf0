import { createHash } from "node:crypto";
import type { Account, Accounts } from "./accounts.ts";
import type { ProviderName } from "./providers.ts";
import { Refusal } from "./refusal.ts";
import { type Call, record, slot, text } from "./requests.ts";
import type { SaveStore } from "./saves.ts";

export type Answer = string | object | number | boolean | void;

interface Routes {
  /** They take turns themselves. All others are to be called in turn. */
  newcomer: Record<string, (call: Call) => Promise<Answer>>;
  anyone: Record<string, (call: Call) => Answer | Promise<Answer>>;
  player: Record<string, (call: Call, account: Account) => Answer | Promise<Answer>>;
  admin: Record<string, (call: Call) => Answer | Promise<Answer>>;
}

/** Every request of the game, by who may make it. */
export function routes(accounts: Accounts, saves: SaveStore): Routes {
  async function link(username: string | undefined, provider: ProviderName, id: string): Promise<void> {
    const account = await accounts.find(username ?? "");
    if (!account) {
      throw new Refusal("account doesn't exist", 404);
    }
    const holder = id === "" ? undefined : await accounts.findLinked(provider, id);
    if (holder && holder.id !== account.id) {
      // Its player would not hear of it.
      throw new Refusal(`that user is linked to ${holder.username}`, 409);
    }
    await accounts.save({ ...account, [`${provider}Id`]: id });
  }

  return {
    newcomer: {
      "POST /account/register": ({ form }) => accounts.register(form.username ?? "", form.password ?? ""),
      "POST /account/login": async ({ form }) => ({
        token: await accounts.signIn(form.username ?? "", form.password ?? ""),
      }),
    },

    anyone: {
      "GET /game/titlestats": async () => ({ playerCount: 1, battleCount: await saves.countBattles() }),
      "GET /daily/seed": () =>
        createHash("sha256").update(new Date().toISOString().slice(0, 10)).digest("base64").slice(0, 24),
      "GET /daily/rankings": () => [],
      "GET /daily/rankingpagecount": () => 1,
    },

    player: {
      "GET /account/info": async (_call, { id, username, discordId, googleId, admin }) => ({
        username,
        lastSessionSlot: await saves.lastSlot(id),
        discordId,
        googleId,
        hasAdminRole: admin,
      }),
      "GET /account/logout": ({ token }) => accounts.signOut(token),
      "POST /auth/linkcode": (_call, account) => accounts.linkCode(account),
      "POST /auth/discord/logout": (_call, account) => accounts.save({ ...account, discordId: "" }),
      "POST /auth/google/logout": (_call, account) => accounts.save({ ...account, googleId: "" }),

      // The game takes this text for "a new account"; any other would be an error to it.
      "GET /savedata/system/get": async ({ client }, { id }) =>
        (await saves.readSystem(id, client)) ?? "sql: no rows in result set",
      // A page that is out of date stays so until it loads the save: this answer may never reach it.
      "GET /savedata/system/verify": async ({ client, query }, { id }) =>
        (await saves.isCurrent(id, client, query.get("plays") === "true"))
          ? { valid: true }
          : { valid: false, systemData: JSON.parse((await saves.system(id))!) as object },
      "POST /savedata/system/update": ({ client, save }, { id }) => saves.update(id, client, { system: save }),
      "GET /savedata/session/get": async (call, { id }) => (await saves.session(id, call.slot)) ?? "",
      "POST /savedata/session/update": (call, { id }) =>
        saves.update(id, call.client, { sessions: { [call.slot]: call.save } }),
      "GET /savedata/session/delete": (call, { id }) =>
        saves.update(id, call.client, { sessions: { [call.slot]: null }, takesOver: true }),
      "POST /savedata/session/clear": async (call, { id }) => {
        try {
          await saves.endRun(id, call.client, call.slot, Number(call.json.timestamp));
          return { success: true, error: "" };
        } catch (error) {
          if (!(error instanceof Refusal)) {
            throw error;
          }
          return { success: false, error: error.message };
        }
      },
      "GET /savedata/session/newclear": (call, { id }) =>
        call.query.get("isVictory") === "true" ? saves.countWin(id, call.slot) : false,
      "POST /savedata/updateall": ({ json }, { id }) =>
        saves.update(id, text(json.clientSessionId), {
          system: JSON.stringify(record(json.system)),
          sessions: { [slot(json.sessionSlotId)]: JSON.stringify(record(json.session)) },
        }),
    },

    admin: {
      "POST /admin/account/discordLink": ({ form }) => link(form.username, "discord", text(form.discordId)),
      "POST /admin/account/discordUnlink": ({ form }) => link(form.username, "discord", ""),
      "POST /admin/account/googleLink": ({ form }) => link(form.username, "google", text(form.googleId)),
      "POST /admin/account/googleUnlink": ({ form }) => link(form.username, "google", ""),
      "GET /admin/account/adminSearch": async ({ query }) => {
        const account = await accounts.find(query.get("username") ?? "");
        if (!account) {
          throw new Refusal("account doesn't exist", 404);
        }
        const { username, discordId, googleId, lastLoggedIn, registered } = account;
        return { username, discordId, googleId, lastLoggedIn, registered };
      },
    },
  };
}
