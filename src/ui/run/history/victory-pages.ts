import type Phaser from "phaser";
import { Gender } from "../../../core/enums/creature";
import { PlayerGender } from "../../../core/enums/settings";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { useCritterPipeline } from "../../../core/rendering/sprite-fx";
import { genderContext } from "../../../core/text/gender";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import type { SessionSaveData } from "../../../save/records/session-save-data";
import { addTextObject } from "../../text/text";
import { addLatePicture } from "./late-picture";
import { withCritter } from "./saved-run";

const isFemale = (): boolean => globalScene.gameData.gender === PlayerGender.FEMALE;

/** The party of a won run, as it stood in battle. */
export function createHallOfFame({ party }: SessionSaveData): Phaser.GameObjects.Container {
  return globalScene.add.container(0, 0, [
    addEndPicture(),
    addLatePicture(159, 89, isFemale() ? "hall_of_fame_red" : "hall_of_fame_blue", "ui").setAlpha(0.8),
    ...party.map((data, i) => withCritter(data, (critter) => createFigure(critter, 59 + 40 * i, i % 2 ? 148 : 88))),
    addTextObject(159, 150, t("runHistory:hallofFameText", genderContext()), TextStyle.SUMMARY).setOrigin(0.5, 0),
  ]);
}

export function createEndingCard(): Phaser.GameObjects.Container {
  const words = addTextObject(159, 163, t("battle:congratulations"), TextStyle.SUMMARY, { fontSize: "128px" });
  return globalScene.add.container(0, 0, [addEndPicture(), words.setOrigin(0.5)]);
}

function addEndPicture(): Phaser.GameObjects.Image {
  return globalScene.add
    .image(-1, -1, isFemale() ? "end_f" : "end_m")
    .setOrigin(0)
    .setScale(0.5);
}

/** With its feet at this place. A doll stands in until its picture has come. */
function createFigure(critter: Critter, x: number, y: number): Phaser.GameObjects.Container {
  const { add } = globalScene;
  const { formIndex, shiny, variant } = critter;
  const female = critter.gender === Gender.FEMALE;
  const form = critter.getSpeciesForm(true);
  const spriteKey = form.getSpriteKey({ female, formIndex, shiny, variant });
  const sprite = add.sprite(0, 0, "critter__sub").setOrigin(0.5, 1);
  const figure = add.container(x, y, [sprite]);
  if (critter.isFusion()) {
    figure.add(add.sprite(20, 0, critter.getFusionIconAtlasKey(true), critter.getFusionIconId(true)).setOrigin(0.5, 1));
  }
  void form.loadAssets({ female, formIndex, shiny, variant, startLoad: true }).then(() => {
    if (sprite.active && globalScene.anims.exists(spriteKey)) {
      useCritterPipeline(sprite.play(spriteKey), {
        tone: [0, 0, 0, 0],
        hasShadow: false,
        ignoreOverride: true,
        lucaraColor: null,
        isLucaralized: false,
        ignoreTimeTint: true,
        shiny,
        variant,
        spriteKey,
      });
    }
  });
  return figure;
}
