import { MoveCategory } from "../../../core/enums/move";
import { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import type { Move } from "../../../moves/move";
import { abAttrs, type AbilityUse } from "../../ab-attr";
import { setAbilityRevealed } from "../../apply";
import { PostSummonAbAttr } from "../../hooks";

/** Names the strongest move that the opponents know. */
export class ForewarnAbAttr extends PostSummonAbAttr {
  /** Whoever takes the place of one that fell with the last enemy has nobody to be warned of. */
  override canApply({ critter }: AbilityUse): boolean {
    return critter.getOpponents().length > 0;
  }

  override apply({ critter }: AbilityUse): void {
    let highest = 0;
    let moveName = "";
    for (const slot of critter.getOpponents().flatMap((opponent) => opponent.getMoveset())) {
      const danger = slot ? getDanger(slot.getMove()) : 0;
      if (danger > highest) {
        highest = danger;
        moveName = slot!.getName();
      }
    }
    globalScene.queueMessage(this.text("forewarn", critter, { moveName }));
  }
}
abAttrs.register("ForewarnAbAttr", ForewarnAbAttr);

const ANSWERING_MOVES = [MoveId.COUNTER, MoveId.MIRROR_COAT, MoveId.METAL_BURST];

function getDanger(move: Move): number {
  if (move.category === MoveCategory.STATUS) {
    return 1;
  }
  if (move.hasAttr("OneHitKOAttr")) {
    return 150;
  }
  if (ANSWERING_MOVES.includes(move.id)) {
    return 120;
  }
  return move.power === -1 ? 80 : move.power;
}

/** Names the opponents' abilities. */
export class FriskAbAttr extends PostSummonAbAttr {
  override apply({ critter }: AbilityUse): void {
    for (const opponent of critter.getOpponents()) {
      globalScene.queueMessage(
        this.text("frisk", critter, {
          opponentName: opponent.name,
          opponentAbilityName: opponent.getAbility().name,
        }),
      );
      setAbilityRevealed(opponent);
    }
  }
}
abAttrs.register("FriskAbAttr", FriskAbAttr);

declare module "../../ab-attr" {
  interface AbAttrClasses {
    ForewarnAbAttr: typeof ForewarnAbAttr;
    FriskAbAttr: typeof FriskAbAttr;
  }
}
