import Phaser from "phaser";
import { BattleSpec } from "../../../core/enums/battle";
import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { tween } from "../../../core/rendering/tween";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { SpeciesFormChange } from "../../../data/forms/form-change";
import { getSpeciesFormChangeMessage } from "../../../data/forms/form-change-message";
import type { Critter } from "../../../field/critter";
import type { EnemyCritter } from "../../../field/enemy-critter";
import { tell } from "../../moments";
import { getRound } from "../../round/round";
import { copyOf, type Copy } from "../animations/commander";
import { BattlePhase } from "../bases/battle-phase";

/** What acts when a creature has lucaralized into another form, in this order. */
const LUCARA_MOMENTS = ["lucaralized", "weatherLetGo", "terrainLetGo"] as const;

/** Changes a creature's form where it stands. */
export class QuietFormChangePhase extends BattlePhase {
  readonly #critter: Critter;
  readonly #formChange: SpeciesFormChange;
  #hasChanged = false;

  constructor(critter: Critter, formChange: SpeciesFormChange) {
    super();
    this.#critter = critter;
    this.#formChange = formChange;
  }

  override start(): void {
    const critter = this.#critter;
    if (critter.species.forms[critter.formIndex]?.formKey === this.#formChange.formKey) {
      this.end();
    } else if (critter.isOnField() && !critter.getTag("SemiInvulnerableTag") && !critter.isFainted()) {
      this.endAfter(this.#change(() => this.#morph()));
    } else if (critter.isPlayer() || critter.isActive()) {
      this.endAfter(this.#change(() => critter.changeForm(this.#formChange)));
    } else {
      this.end();
    }
  }

  async #change(change: () => Promise<void>): Promise<void> {
    const preName = getCritterNameWithAffix(this.#critter);
    this.#hasChanged = true;
    await change();
    await globalScene.ui.showTextPromise(
      getSpeciesFormChangeMessage(this.#critter, this.#formChange, preName),
      1500,
      false,
    );
  }

  /** A white shape shrinks away, and another one grows in its place. */
  async #morph(): Promise<void> {
    const critter = this.#critter;
    const before = createOutline(critter);
    before.sprite.setAlpha(0);
    globalScene.playSound("battle_anims/VNSFX- Transform");
    await tween({ targets: before.sprite, duration: 1000, alpha: 1, ease: "Cubic.easeIn" });
    critter.setVisible(false);
    await critter.changeForm(this.#formChange);
    const after = createOutline(critter);
    after.sprite.setScale(0.01);
    const timing = { delay: 250, duration: 500, ease: "Cubic.easeInOut" };
    void tween({ targets: before.sprite, scale: 0.01, ...timing }).then(() => before.remove());
    await tween({ targets: after.sprite, scale: critter.getSpriteScale(), ...timing });
    critter.setVisible(true);
    await tween({ targets: after.sprite, delay: 250, duration: 1000, alpha: 0, ease: "Cubic.easeOut" });
    after.remove();
  }

  override end(): void {
    if (this.#hasChanged) {
      this.#settle();
    }
    super.end();
  }

  #settle(): void {
    const critter = this.#critter;
    critter.findAndRemoveTags(({ tagType }) => tagType === BattlerTagType.AUTOTOMIZED);
    if (globalScene.currentBattle?.battleSpec === BattleSpec.FINAL_BOSS && !critter.isPlayer()) {
      raiseFinalBoss(critter as EnemyCritter);
    }
    if (this.#formChange.findTrigger("SpeciesFormChangeLucaraTrigger")) {
      for (const moment of LUCARA_MOMENTS) {
        tell(moment, { critter });
      }
    }
  }
}
phases.register("QuietFormChangePhase", QuietFormChangePhase);

function createOutline(critter: Critter): Copy {
  const sprite = critter.getSprite();
  const outline = copyOf(critter, sprite, critter.x + sprite.x, critter.y + sprite.y);
  outline.sprite.setScale(critter.getSpriteScale()).setTint(0xffffff).setTintMode(Phaser.TintModes.FILL);
  return outline;
}

/** The boss of the last wave stands up again, as if it had not fought yet. */
function raiseFinalBoss(boss: EnemyCritter): void {
  globalScene.playBgm();
  globalScene.unshiftPhase(
    phases.create("CritterHealPhase", boss.getBattlerIndex(), boss.getMaxHp(), { healStatus: true }),
  );
  boss.findAndRemoveTags(() => true);
  boss.bossSegments = 5;
  boss.bossSegmentIndex = 4;
  boss.initBattleInfo();
  boss.cry();
  getRound().skip(boss);
}

declare module "../../../core/phase" {
  interface PhaseClasses {
    QuietFormChangePhase: typeof QuietFormChangePhase;
  }
}
