import { doShinySparkleAnim } from "../../anims/shiny-sparkle";
import { globalScene } from "../../core/global-scene";
import { tween, wait } from "../../core/rendering/tween";
import { getSnareballAtlasKey, getSnareballTintColor } from "../../core/rules/snareballs";
import type { Critter } from "../../field/critter";
import { type EncounterTexts, showEncounterText } from "../texts";
import { Stage } from "./stage";

// Two creatures change hands: one leaves in its ball, they pass each other on the way, and the other arrives.

type Image = Phaser.GameObjects.Image;

const SMOOTH = "Cubic.easeInOut";
const FLIGHT = 100;

interface Traveller {
  critter: Critter;
  sprite: Image;
  /** In the colour of its ball. */
  glow: Image;
  ball: Image;
}

export async function showTradeBackground(): Promise<Stage> {
  const stage = new Stage("Trade Background");
  await stage.fadeIn(500);
  return stage;
}

export async function doCritterTradeSequence(
  stage: Stage,
  traded: Critter,
  received: Critter,
  texts: EncounterTexts,
): Promise<void> {
  const [leaving, arriving] = [addTraveller(stage, traded), addTraveller(stage, received)];
  await tween({ targets: leaving.sprite.setAlpha(0).setVisible(true), alpha: 1, duration: 500, ease: SMOOTH });
  globalScene.fadeOutBgm(1000, { destroy: false });
  await showEncounterText(texts.key("critter_trade_selected"));
  traded.cry();
  globalScene.playBgm("evolution");
  await showEncounterText(texts.key("critter_trade_goodbye"));
  await depart(leaving);
  await doCritterTradeFlyBySequence(stage, leaving.sprite, arriving.sprite);
  await doTradeReceivedSequence(stage, arriving);
}

function addTraveller(stage: Stage, critter: Critter): Traveller {
  const [sprite, glow] = stage.addFigure(critter, getSnareballTintColor(critter.snareball));
  const ball = globalScene.add.image(stage.centerX, stage.centerY, "snb", getSnareballAtlasKey(critter.snareball));
  stage.add(ball.setVisible(false));
  return { critter, sprite, glow, ball };
}

/** The lid passes through its half-open frame. */
async function moveLid({ critter, ball }: Traveller, opens: boolean): Promise<void> {
  const frame = getSnareballAtlasKey(critter.snareball);
  globalScene.playSound(opens ? "se/snb_rel" : "se/snb_catch");
  ball.setFrame(`${frame}_opening`);
  await wait(17);
  ball.setFrame(opens ? `${frame}_open` : frame);
}

async function depart(traveller: Traveller): Promise<void> {
  const { sprite, glow, ball } = traveller;
  await tween({ targets: ball.setAlpha(0).setVisible(true), alpha: 1, duration: 250 });
  await moveLid(traveller, true);
  await tween({ targets: [sprite, glow.setVisible(true)], scale: 0.25, duration: 500, ease: "Sine.easeIn" });
  sprite.setVisible(false);
  glow.setVisible(false);
  await moveLid(traveller, false);
  await tween({ targets: ball, y: "+=10", delay: 250, duration: 200, ease: "Cubic.easeIn" });
  globalScene.playSound("se/snb_bounce_1");
  await wait(1000);
  globalScene.playSound("se/snb_throw");
  await tween({ targets: ball, y: `-=${FLIGHT}`, duration: 200, ease: SMOOTH });
  ball.setVisible(false);
}

async function doCritterTradeFlyBySequence({ room }: Stage, traded: Image, received: Image): Promise<void> {
  const width = room.displayWidth;
  const [left, right] = [width / 4, (3 * width) / 4];
  traded.setPosition(left, 200).setScale(1).setVisible(true);
  received.setPosition(right, -200).setScale(1).setVisible(true);
  await tween({ targets: room, alpha: 0, duration: 300, ease: SMOOTH });
  await tween({ targets: [traded, received], y: width / 2 - 100, duration: 3000, ease: SMOOTH });
  const swap = { delay: 750, duration: 500, ease: SMOOTH };
  await Promise.all([tween({ targets: traded, x: right, ...swap }), tween({ targets: received, x: left, ...swap })]);
  const part = { delay: 750, duration: 2000, ease: SMOOTH };
  await Promise.all([
    tween({ targets: traded, y: "-=200", ...part }),
    tween({ targets: received, y: "+=200", ...part }),
  ]);
  await tween({ targets: room, alpha: 1, duration: 300, ease: SMOOTH });
}

async function doTradeReceivedSequence(stage: Stage, traveller: Traveller): Promise<void> {
  const { critter, sprite, glow, ball } = traveller;
  const { centerX: x, centerY: y } = stage;
  sprite.setVisible(false).setPosition(x, y);
  globalScene.playSound("se/snb_throw");
  await tween({ targets: ball.setY(y - FLIGHT).setVisible(true), y, duration: 1000, ease: SMOOTH });
  globalScene.playSound("se/snb_bounce_1");
  globalScene.time.delayedCall(100, () => globalScene.playSound("se/snb_bounce_1"));
  await wait(2000);

  globalScene.fadeOutBgm(500, { destroy: false });
  critter.cry();
  [sprite, glow].forEach((shape) => shape.setScale(0.25).setVisible(true));
  await moveLid(traveller, true);
  const growing = { scale: 1, duration: 250, ease: "Sine.easeOut" };
  await Promise.all([tween({ targets: sprite, ...growing }), tween({ targets: glow, alpha: 0, ...growing })]);
  ball.destroy();
  await wait(500);
  if (critter.shiny) {
    const sparkle = globalScene.add.sprite(x, y, "shiny");
    stage.add(sparkle);
    doShinySparkleAnim(sparkle, critter.variant);
  }
  await wait(1500);
}
