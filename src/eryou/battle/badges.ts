/*
 * Supplies the status badges that stand for the rules of a whole Eryou run. Loading the module
 * registers one provider, which gives the player's creatures the abyss mechanisms and the others
 * the dungeon's HP factor. The badges are worked out from the current run at each call, so nothing
 * is stored here.
 */
import { type QorvaStatusIndicator, registerQorvaStatusProvider } from "../../constellations/status-icons";
import { guarded } from "../../core/guarded";
import { t } from "../../core/text/i18n";
import { mechanismText, ruleOfMechanism } from "../abyss/mechanisms";
import { getDungeonEnemyHpMult } from "../dungeons/waves";
import { currentAbyss, currentDungeon } from "../run/current";

// What holds for a whole run shows on each creature that it concerns.

registerQorvaStatusProvider((critter) =>
  critter.isPlayer()
    ? guarded("[ERYOU] 深渊机制状态标生成失败:", mechanismBadges, [])
    : guarded("[ERYOU] 副本强化状态标生成失败:", dungeonBadges, []),
);

/**
 * Outside the abyss the list is empty, and so are the badges.
 */
function mechanismBadges(): QorvaStatusIndicator[] {
  return (currentAbyss()?.mechanisms ?? []).flatMap((mechanism) => {
    const rule = ruleOfMechanism(mechanism);
    // A mechanism without a rule has no id or texture to show, so it is left out while the rest
    // still appear.
    if (!rule) {
      return [];
    }
    const [title, description] = [mechanismText(mechanism, "title"), mechanismText(mechanism, "badge")];
    return { key: `eryou-mech:${rule.id}`, texture: rule.texture, title, description };
  });
}

function dungeonBadges(): QorvaStatusIndicator[] {
  const level = currentDungeon()?.level;
  // Without a dungeon level the factor is 1, the same as a level that changes nothing, and both
  // end without a badge.
  const mult = level ? getDungeonEnemyHpMult(level) : 1;
  if (mult === 1) {
    return [];
  }
  const say = (part: string): string => t(`eryou/runs:dungeonBadge.${part}`, { level, mult });
  return [{ key: "eryou-dungeon:hp", texture: "qorva_buffs", title: say("title"), description: say("description") }];
}
