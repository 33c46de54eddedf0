import { beforeAll, expect, test } from "vitest";
import { BattleType } from "../../src/core/enums/battle";
import { TrainerSlot, TrainerVariant } from "../../src/core/enums/trainer";
import { TrainerType } from "../../src/core/enums/trainer-type";
import { Trainer } from "../../src/trainers/trainer";
import { fight, type Fighter, foe, use } from "../headless/fight";
import { openRoad } from "./stage";

beforeAll(openRoad);

const { TRAINER, TRAINER_PARTNER } = TrainerSlot;

test("each of a pair sends out only their own creatures", async () => {
  const weak = (index: number): Fighter => ["SHELLIP", 20 + index, { hp: 1 }];
  const game = await fight({
    mine: [
      ["SHELLIP", 60],
      ["SHELLIP", 60],
    ],
    foes: [0, 1, 2, 3].map(weak),
    double: true,
  });
  const { scene, battle } = game;
  battle.battleType = BattleType.TRAINER;
  battle.trainer = new Trainer(TrainerType.TWINS, TrainerVariant.DOUBLE);
  for (const [index, enemy] of battle.enemyParty.entries()) {
    enemy.trainerSlot = index % 2 ? TRAINER_PARTNER : TRAINER;
  }
  const owners = (): TrainerSlot[] =>
    scene
      .getEnemyField()
      .filter((enemy) => !enemy.isFainted())
      .map(({ trainerSlot }) => trainerSlot);

  await game.turnAgainstWill(use("TACKLE", foe(0)));
  expect(owners()).toEqual([TRAINER, TRAINER_PARTNER]);
  expect(game.texts.join(" ")).toContain(`${battle.trainer.getName(TRAINER)} sent out`);
  await game.turnAgainstWill(use("TACKLE", foe(0)));
  expect(owners()).toEqual([TRAINER_PARTNER]);
});
