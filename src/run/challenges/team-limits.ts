import type { Hooks } from "../../battle/moments";
import { CritterType } from "../../core/enums/creature";
import { ChallengeId } from "../../core/enums/run";
import { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import { critterEvolutions, critterPrevolutions } from "../../data/evolutions/critter-evolutions";
import { critterFormChanges } from "../../data/forms/critter-form-changes";
import { getCritterSpecies, getCritterSpeciesForm } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";
import { getTypeName, getTypeRgb } from "../../core/rules/type-chart";
import type { Critter } from "../../field/critter";
import { regionalBattles } from "../fixed-battles/tables";
import { Challenge } from "./challenge";
import { getFreshForm } from "./starters";

/** Only creatures of one generation fight, and its region's villains and league are met. */
export class SingleGenerationChallenge extends Challenge {
  readonly id = ChallengeId.SINGLE_GENERATION;
  override readonly maxValue = 9;
  override readonly hooks: Hooks = {
    isBarredFromStart: ({ species, mayEvolve }) => {
      const line = mayEvolve ? [species, ...evolutionsOf(species)] : [species];
      return line.every(({ generation }) => generation !== this.value);
    },
    isBarredFromBattle: ({ critter: { species, fusionSpecies } }) =>
      [species, fusionSpecies ?? species].some(({ generation }) => generation !== this.value),
    fixedBattle: ({ wave }) => regionalBattles(this.value)[wave],
  };

  override getShortName(): string {
    return t(`runHistory:challengeMonoGen${this.value}`);
  }

  override getValue(value = this.value): string {
    return t(value ? `starterSelectUiHandler:gen${value}` : "settings:off");
  }

  override getDescription(value = this.value): string {
    return value
      ? t("challenges:singleGeneration.desc", { gen: t(`challenges:singleGeneration.gen_${value}`) })
      : t("challenges:singleGeneration.desc_default");
  }
}

/** Only creatures of one type fight. */
export class SingleTypeChallenge extends Challenge {
  readonly id = ChallengeId.SINGLE_TYPE;
  override readonly maxValue = 18;
  override readonly hooks: Hooks = {
    isBarredFromStart: ({ species, look, mayEvolve }) => {
      const isFresh = globalScene.gameMode.isFreshStartChallenge();
      const formIndex = isFresh ? getFreshForm(species.speciesId, look.formIndex) : look.formIndex;
      const shapes = [getCritterSpeciesForm(species.speciesId, formIndex)];
      // Sorenne's other form is locked away in this challenge.
      if (mayEvolve && species.speciesId !== SpeciesId.SORENNE) {
        const evolutions = evolutionsOf(species);
        shapes.push(...evolutions, ...[species, ...evolutions].flatMap(reachableForms));
      }
      return shapes.every(({ type1, type2 }) => type1 !== this.#type && type2 !== this.#type);
    },
    isBarredFromBattle: ({ critter }) =>
      !critter.isOfType(this.#type, { includeLucaraType: false, ignoreOverride: true }) &&
      // It changes its type with the weather, through no fault of the player's.
      !(critter.species.speciesId === SpeciesId.WESSEN && this.#type === CritterType.NORMAL),
  };

  get #type(): CritterType {
    return this.value - 1;
  }

  override getShortName(): string {
    return coloredTypeName(this.#type);
  }

  /** The frame of the type's icon. */
  override getValue(value = this.value): string {
    return CritterType[value - 1]!.toLowerCase();
  }

  override getDescription(value = this.value): string {
    return value
      ? t("challenges:singleType.desc", { type: coloredTypeName(value - 1) })
      : t("challenges:singleType.desc_default");
  }
}

/** Only the line that the run began with fights, and whoever shares a partner with it. */
export class SameCritterChallenge extends Challenge {
  readonly id = ChallengeId.SAME_CRITTER;
  override readonly maxValue = 1;
  override readonly hooks: Hooks = {
    partyFormed: ({ party }) => noteLine(party[0]!),
    // Older saves don't name the line. Whoever was caught may have come to stand first.
    runRebuilt: async () => {
      const { party, run } = globalScene;
      if (run.firstLine.length === 0) {
        noteLine(party.find(({ metBiome }) => metBiome === -1) ?? party[0]!);
      }
    },
    isBarredFromBattle: ({ critter, party = globalScene.getPlayerParty() }) => {
      const { firstLine } = globalScene.run;
      const isOfLine = ({ species }: Critter): boolean => firstLine.includes(rootOf(species.speciesId));
      return !isOfLine(critter) && !areKin(critter.fusionSpecies, party.find(isOfLine)?.fusionSpecies);
    },
  };
}

function noteLine({ species }: Critter): void {
  globalScene.run.firstLine = [rootOf(species.speciesId)];
}

/** As markup for a rich text. */
function coloredTypeName(type: CritterType): string {
  const shade = (light: number): string =>
    `#${getTypeRgb(type)
      .map((part) =>
        Math.round(part * light)
          .toString(16)
          .padStart(2, "0"),
      )
      .join("")}`;
  return `[color=${shade(1)}][shadow=${shade(0.5)}]${getTypeName(type)}[/shadow][/color]`;
}

function evolutionsOf({ speciesId }: CritterSpecies): CritterSpecies[] {
  const next = (critterEvolutions[speciesId] ?? []).map((evolution) => getCritterSpecies(evolution.speciesId)!);
  return next.flatMap((species) => [species, ...evolutionsOf(species)]);
}

function reachableForms({ speciesId, forms }: CritterSpecies): CritterSpecies["forms"] {
  return forms.filter((form) => critterFormChanges[speciesId]?.some(({ formKey }) => formKey === form.formKey));
}

function areKin(a: CritterSpecies | null, b: CritterSpecies | null | undefined): boolean {
  return !!a && !!b && rootOf(a.speciesId) === rootOf(b.speciesId);
}

function rootOf(species: SpeciesId): SpeciesId {
  const earlier = critterPrevolutions[species];
  return earlier === undefined ? species : rootOf(earlier);
}
