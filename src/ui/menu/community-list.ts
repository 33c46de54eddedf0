import { communityPages } from "../../core/build-options";
import { globalScene } from "../../core/global-scene";
import { bypassLogin } from "../../core/platform/standalone";
import { i18n, t } from "../../core/text/i18n";
import { openAdminModes } from "../admin/admin-modes";
import { actionRow, type OptionSelectItem } from "../options/option-select-item";

/** The rows of the community list; the last leads back. */
export function getCommunityOptions(): OptionSelectItem[] {
  const { wiki, wikiByLanguage, chat, repository, forum, sponsoring, battleSimulator } = communityPages;
  const page = (label: string, address: string | undefined): OptionSelectItem[] =>
    address ? [actionRow(label, () => window.open(address, "_blank", "noopener,noreferrer"))] : [];
  const hasAdmin = !bypassLogin && globalScene.player.user?.hasAdminRole;
  return [
    ...(battleSimulator
      ? [
          actionRow(
            t("menuUiHandler:battleSimulator", { site: new URL(battleSimulator).hostname }),
            openBattleSimulator,
          ),
        ]
      : []),
    ...page("Wiki", wikiByLanguage[i18n.resolvedLanguage?.slice(0, 2) ?? ""] || wiki),
    ...page("Discord", chat),
    ...page("GitHub", repository),
    ...page("Reddit", forum),
    ...page(t("menuUiHandler:donate"), sponsoring),
    ...(hasAdmin ? [actionRow("Admin", openAdminModes)] : []),
    actionRow(t("menuUiHandler:cancel"), () => void globalScene.ui.revertMode()),
  ];
}

function openBattleSimulator(): void {
  if (!window.confirm(t("menuUiHandler:battleSimulatorQuestion"))) {
    return;
  }
  const opened = window.open(communityPages.battleSimulator, "_blank");
  if (!opened) {
    window.alert(t("menuUiHandler:windowBlocked"));
    return;
  }
  opened.opener = null;
  opened.focus();
  console.log("Opened the battle simulator");
}
