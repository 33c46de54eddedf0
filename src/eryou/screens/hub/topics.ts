import type { SpeciesId } from "../../../core/enums/species-id";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { t } from "../../../core/text/i18n";
import { heldItemLabel } from "../../items/held-items";
import { revelationEquipCount } from "../../revelations/equip";
import { canBreakthrough } from "../../roster/breakthroughs";
import { ownPt } from "../../roster/costs";
import { evolutionOptionsFor } from "../../roster/evolutions";
import { candyUnitsAvailable, levelUpCostFor } from "../../roster/levels";
import { synthesisOptions } from "../../roster/materials";
import { getOrCreateProgress, levelCapOfProgress, MAX_BREAKTHROUGHS, MAX_LEVEL } from "../../roster/progress";
import type { EryouData, EryouProgress } from "../../save/eryou-data";
import { equippedEryouSkin, eryouSkinsFor, isEryouSkinOwned } from "../../skins/skins";
import { goldIf } from "../kit/text";
import type { EryouSubScreenRow } from "../sub-screen";
import { levelText } from "../../../core/text/labelled";

type TopicMode =
  | UiMode.ERYOU_LEVELUP
  | UiMode.ERYOU_EVOLVE
  | UiMode.ERYOU_HELD_ITEM
  | UiMode.ERYOU_SYNTHESIS
  | UiMode.ERYOU_REVELATION
  | UiMode.ERYOU_SKIN;

/** A row of the hub, and the page that it opens. */
export interface Topic extends Omit<EryouSubScreenRow, "run"> {
  mode: TopicMode;
  startCursor?: number;
}

export const say = (key: string, values?: Record<string, unknown>): string => t(`eryou/hub:${key}`, values);

/** On the page of levels. */
const BREAKTHROUGH_ROW = 2;
/** On the page of materials. The row above it takes the whole stock, which a first tap should only explain. */
const FIRST_STEP_ROW = 1;

export function listTopics(data: EryouData, rootId: SpeciesId): Topic[] {
  const progress = getOrCreateProgress(data, rootId);
  const item = data.heldItemAssignments[rootId];
  const refinable = synthesisOptions(data, rootId).filter(({ canSynthesize }) => canSynthesize).length;
  return [
    levelTopic(data, progress),
    breakthroughTopic(progress),
    evolutionTopic(progress),
    {
      ...topic(
        "materials",
        UiMode.ERYOU_SYNTHESIS,
        say(refinable ? "materials.some" : "materials.none", { refinable }),
        refinable > 0,
      ),
      startCursor: FIRST_STEP_ROW,
    },
    topic("item", UiMode.ERYOU_HELD_ITEM, item ? heldItemLabel(item) : say("item.none")),
    topic("cards", UiMode.ERYOU_REVELATION, say("cards.worn", { worn: revelationEquipCount(data, rootId) })),
    skinTopic(data, progress.selectedForm),
  ];
}

function topic(name: string, mode: TopicMode, state: string, isGold = false, detail = say(`${name}.detail`)): Topic {
  return { label: say(`${name}.label`), mode, state, stateStyle: goldIf(isGold), detail };
}

function levelTopic(data: EryouData, progress: EryouProgress): Topic {
  const { actualSteps, candyUnits, pt } = levelUpCostFor(progress, 1);
  const isAffordable = actualSteps > 0 && candyUnitsAvailable(data) >= candyUnits && ownPt() >= pt;
  const atCap = progress.level < MAX_LEVEL ? say("level.atCap") : t("eryou/roster:growth.nothingLeft");
  const detail = actualSteps > 0 ? say("level.detail", { candyUnits, pt }) : atCap;
  return topic(
    "level",
    UiMode.ERYOU_LEVELUP,
    levelText(`${progress.level}/${levelCapOfProgress(progress)}`),
    isAffordable,
    detail,
  );
}

function breakthroughTopic(progress: EryouProgress): Topic {
  const { breakthroughs } = progress;
  const isDue = canBreakthrough(progress);
  const status = isDue ? "due" : breakthroughs >= MAX_BREAKTHROUGHS ? "all" : "later";
  const state = say(`breakthrough.${status}`, { breakthroughs, cap: levelCapOfProgress(progress) });
  return { ...topic("breakthrough", UiMode.ERYOU_LEVELUP, state, isDue), startCursor: BREAKTHROUGH_ROW };
}

function evolutionTopic(progress: EryouProgress): Topic {
  const options = evolutionOptionsFor(progress);
  const forms = progress.unlockedForms.length;
  const isDue = options.some(({ meetsLevel }) => meetsLevel);
  const status = isDue ? "due" : options.length > 0 ? "later" : forms > 1 ? "forms" : "none";
  const state = say(`evolution.${status}`, { branches: options.length, forms });
  return {
    ...topic("evolution", UiMode.ERYOU_EVOLVE, state, isDue),
    // A press too many would send it out in its first stage.
    startCursor: status === "forms" ? progress.unlockedForms.indexOf(progress.selectedForm) : 0,
  };
}

function skinTopic(data: EryouData, speciesId: SpeciesId): Topic {
  const skins = eryouSkinsFor(speciesId);
  const worn = equippedEryouSkin(speciesId);
  const ownsOne = skins.some(({ id }) => isEryouSkinOwned(data, id));
  const status = ownsOne ? "owned" : skins.length > 0 ? "locked" : "none";
  return {
    ...topic("skin", UiMode.ERYOU_SKIN, worn?.name ?? say(`skin.${status}`), false, say(`skin.${status}Detail`)),
    stateStyle: goldIf(!!worn, ownsOne ? TextStyle.WINDOW : TextStyle.SUMMARY_GRAY),
  };
}
