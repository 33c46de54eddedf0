import { constellationLevel, constellationSeriesStyles, constellationSeriesTag } from "../../../constellations/nodes";
import type { SpeciesId } from "../../../core/enums/species-id";
import { TextStyle } from "../../../core/enums/text-style";
import { WindowVariant } from "../../../core/enums/ui";
import { globalScene } from "../../../core/global-scene";
import { heldItemLabel } from "../../items/held-items";
import { eryouDisplayFormOf } from "../../items/tickets";
import { getFirstTeamNames } from "../../roster/first-team";
import { FIRST_LEVEL, levelCapOf, MAX_BREAKTHROUGHS } from "../../roster/progress";
import {
  activeEryouTeamIndex,
  ERYOU_TEAM_BATTLERS,
  eryouTeamAt,
  eryouTeamName,
  isJiemingRoot,
} from "../../roster/teams";
import { eryouWindow } from "../kit/frames";
import { eryouText, EryouTextSize, fitText } from "../kit/text";
import { selectedSpeciesOf } from "../looks";
import { Column } from "./column";
import { battlersOf, type LobbyView, say } from "./view";
import { levelText } from "../../../core/text/labelled";
import { colorInWindow } from "../../../ui/text/text";

const CARD = { top: 18, width: 37, height: 58, pitch: 39.5 };

export function renderTeam(view: LobbyView, index: number): string {
  const { panel, data } = view;
  const team = eryouTeamAt(data, index);
  const battlers = battlersOf(team);
  const jieming = team.find(isJiemingRoot);
  const isActive = index === activeEryouTeamIndex(data);
  new Column(panel).title(say(isActive ? "team.activeTitle" : "team.title", { team: eryouTeamName(index) }));
  for (let slot = 0; slot < ERYOU_TEAM_BATTLERS; slot++) {
    drawCard(view, 4 + CARD.pitch * slot, battlers[slot], say("team.battler", { slot: slot + 1 }));
  }
  drawCard(view, 6 + CARD.pitch * ERYOU_TEAM_BATTLERS, jieming, say("team.jieming"));

  const items = team.flatMap((root) => {
    const item = data.heldItemAssignments[root];
    return item ? say("team.item", { name: selectedSpeciesOf(data, root).name, item: heldItemLabel(item) }) : [];
  });
  const readiness = battlers.length === 0 ? "team.nobody" : jieming ? "team.ready" : "team.readyAlone";
  new Column(panel, CARD.top + CARD.height + 4)
    .note(say(readiness, { battlers: battlers.length, names: getFirstTeamNames() }))
    .note(say(isActive ? "team.active" : "team.inactive"))
    .note(say(items.length > 0 ? "team.items" : "team.noItems", { items: items.join(say("team.between")) }));
  return say("team.hint");
}

function drawCard({ panel, data }: LobbyView, left: number, root: SpeciesId | undefined, role: string): void {
  const middle = left + CARD.width / 2;
  const write = (y: number, text: string, style?: TextStyle) =>
    panel.text(middle, CARD.top + y, text, { style, size: EryouTextSize.tiny, width: 31 }).setOrigin(0.5, 0);
  panel.put(eryouWindow(left, CARD.top, CARD.width, CARD.height, WindowVariant.XTHIN));
  if (root === undefined) {
    write(3, role, TextStyle.SUMMARY_GRAY);
    write(26, say("team.empty"), TextStyle.SUMMARY_GRAY);
    return;
  }
  const tag = constellationLevel(globalScene.gameData.ptSoudacheData, root) > 0 && constellationSeriesTag(root);
  if (tag) {
    const { label, color } = constellationSeriesStyles[tag];
    const caption = eryouText(middle, CARD.top + 3, label, { size: EryouTextSize.tiny });
    colorInWindow(panel.put(fitText(caption, label, 31)).setOrigin(0.5, 0), color);
  } else {
    write(3, role);
  }
  const species = selectedSpeciesOf(data, root);
  const form = eryouDisplayFormOf(root, species);
  const { level = FIRST_LEVEL, breakthroughs = 0 } = data.critter[root] ?? {};
  panel.species(middle, CARD.top + 21, species, 0.75, form?.formIndex);
  write(33, form?.name ?? species.name);
  write(41, levelText(`${level}/${levelCapOf(breakthroughs)}`), TextStyle.MONEY);
  panel.pips(middle - 16, CARD.top + 49.5, MAX_BREAKTHROUGHS, breakthroughs, { scale: 0.62, spacing: 7.4 });
}
