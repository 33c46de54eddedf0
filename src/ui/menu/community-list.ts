import { communityPages } from "../../core/build-options";
import { globalScene } from "../../core/global-scene";
import { bypassLogin } from "../../core/standalone";
import { i18n, t } from "../../core/text/i18n";
import { loggedInUser } from "../../save/account";
import { openAdminModes } from "../admin/admin-modes";
import type { OptionSelectItem } from "../options/option-select-item";

/** The rows of the community list; the last leads back. */
export function getCommunityOptions(): OptionSelectItem[] {
  const { wiki, wikiByLanguage, chat, repository, forum, sponsoring, battleSimulator } = communityPages;
  const row = (label: string, act: () => unknown): OptionSelectItem => ({
    label,
    keepOpen: true,
    handler: () => {
      act();
      return true;
    },
  });
  const page = (label: string, address: string | undefined): OptionSelectItem[] =>
    address ? [row(label, () => window.open(address, "_blank", "noopener,noreferrer"))] : [];
  const hasAdmin = !bypassLogin && loggedInUser?.hasAdminRole;
  return [
    ...(battleSimulator ? [row(`对战（${new URL(battleSimulator).hostname}）`, openBattleSimulator)] : []),
    ...page("Wiki", wikiByLanguage[i18n.resolvedLanguage?.slice(0, 2) ?? ""] || wiki),
    ...page("Discord", chat),
    ...page("GitHub", repository),
    ...page("Reddit", forum),
    ...page(t("menuUiHandler:donate"), sponsoring),
    ...(hasAdmin ? [row("Admin", openAdminModes)] : []),
    row(t("menuUiHandler:cancel"), () => void globalScene.ui.revertMode()),
  ];
}

function openBattleSimulator(): void {
  const question =
    "对战平台将在新窗口中打开。\n它的汉化脚本需要你自己用用户脚本管理器（例如浏览器扩展）手动安装。\n\n要继续吗？";
  if (!window.confirm(question)) {
    return;
  }
  const opened = window.open(communityPages.battleSimulator, "_blank");
  if (!opened) {
    window.alert("无法打开新窗口，请检查浏览器的弹窗拦截设置。");
    return;
  }
  opened.opener = null;
  opened.focus();
  console.log("Opened the battle simulator");
}
