import { appVersion } from "../../core/version";

type Migrator<T> = (data: T) => void;

/** Versions of a record up to and including `minor.patch` of major version 1 go through `migrators`. */
export interface MigrationStep<T> {
  applies: (minor: number, patch: number) => boolean;
  migrators: Migrator<T>[];
}

/** Brings records of older games to the present layout, in place. */
export abstract class VersionConverter<T extends object> {
  protected abstract readonly steps: MigrationStep<T>[];

  /** Done to every record of another version, also of a newer one. */
  applyStaticPreprocessors(_data: T): void {}

  applyMigration(data: T, [major, minor, patch]: number[]): void {
    if (major !== 1) {
      return;
    }
    for (const { applies, migrators } of this.steps) {
      if (applies(minor!, patch!)) {
        this.callMigrators(data, migrators);
      }
    }
  }

  callMigrators(data: T, migrators: Migrator<T>[]): void {
    migrators.forEach((migrate) => migrate(data));
  }

  convert(data: T, version: string): void {
    const pieces = version.split(".").map((piece) => Number.parseInt(piece));
    const current = appVersion.split(".").map(Number);
    if (pieces.every((piece, i) => piece === current[i])) {
      return;
    }
    this.applyStaticPreprocessors(data);
    this.applyMigration(data, pieces);
    console.log(`Migrated from ${version} to ${appVersion}`);
  }
}
