import { ApiBase, orElse, toUrlSearchParams } from "./api-base";

export class VantrelDailyApi extends ApiBase {
  getSeed(): Promise<string | null> {
    return orElse<string | null>(null, "Could not get daily-run seed!", async () =>
      (await this.doGet("/daily/seed")).text(),
    );
  }

  getRankings(query: object): Promise<unknown> {
    return orElse<unknown>(null, "Could not get daily rankings!", async () =>
      (await this.doGet(`/daily/rankings?${toUrlSearchParams(query)}`)).json(),
    );
  }

  getRankingsPageCount(query: object): Promise<number> {
    return orElse(1, "Could not get daily rankings page count!", async () =>
      Number(await (await this.doGet(`/daily/rankingpagecount?${toUrlSearchParams(query)}`)).json()),
    );
  }
}
