import { CommonAnim } from "../../../core/enums/battle-anim";
import { CritterType } from "../../../core/enums/creature";
import type { Arena } from "../../../field/arena";
import { say } from "../../effects";
import { ArenaTag, arenaTags } from "../arena-tag";
import { loseShare, queueAnim, announce } from "../effects";

// Elements unleashed on one side by combined or giant moves.

/** Hurts everybody on its side each turn who is not of its type. */
abstract class ScourgeTag extends ArenaTag {
  protected abstract scourge(): void;

  override lapse(arena: Arena): boolean {
    this.scourge();
    return super.lapse(arena);
  }

  protected strike(sparedType: CritterType, parts: number, key: string): void {
    for (const critter of this.getAffectedCritter()) {
      if (critter.isActive(true) && !critter.switchOutStatus && !critter.isOfType(sparedType)) {
        announce(key, critter);
        queueAnim(CommonAnim.MAGMA_STORM, critter);
        loseShare(critter, parts);
      }
    }
  }
}

/** A sea of fire. */
export class FireGrassPledgeTag extends ScourgeTag {
  override onAdd(): void {
    say(`arenaTag:fireGrassPledgeOnAdd${this.sideSuffix}`);
  }

  protected scourge(): void {
    this.strike(CritterType.FIRE, 8, "arenaTag:fireGrassPledgeLapse");
  }
}

export class qingyuehuo extends ScourgeTag {
  override onAdd(): void {
    say(`arenaTag:qingyuehuoAdd${this.sideSuffix}`);
  }

  protected scourge(): void {
    this.strike(CritterType.FIRE, 6, "arenaTag:qingyuehuoa");
  }
}

export class qingyuecao extends ScourgeTag {
  override onAdd(): void {
    say(`arenaTag:qingyuecaoAdd${this.sideSuffix}`);
  }

  protected scourge(): void {
    this.strike(CritterType.GRASS, 6, "arenaTag:qingyuecaoa");
  }
}

export class qingyueyan extends ScourgeTag {
  override onAdd(): void {
    say(`arenaTag:qingyueyanAdd${this.sideSuffix}`);
  }

  protected scourge(): void {
    this.strike(CritterType.ROCK, 6, "arenaTag:qingyueyana");
  }
}

export class qingyueshui extends ScourgeTag {
  /** It arrives as the fire does. */
  override onAdd(): void {
    say(`arenaTag:qingyuehuoAdd${this.sideSuffix}`);
  }

  protected scourge(): void {
    this.strike(CritterType.WATER, 6, "arenaTag:qingyueshuia");
  }
}

/** A rainbow: side effects are twice as likely; whoever rolls for one asks for the tag. */
export class WaterFirePledgeTag extends ArenaTag {
  override onAdd(): void {
    say(`arenaTag:waterFirePledgeOnAdd${this.sideSuffix}`);
  }
}

/** A swamp that slows its side down; the effective stats reckon with it. */
export class GrassWaterPledgeTag extends ArenaTag {
  override onAdd(): void {
    say(`arenaTag:grassWaterPledgeOnAdd${this.sideSuffix}`);
  }
}

arenaTags.register("FireGrassPledgeTag", FireGrassPledgeTag);
arenaTags.register("qingyuehuo", qingyuehuo);
arenaTags.register("qingyuecao", qingyuecao);
arenaTags.register("qingyueyan", qingyueyan);
arenaTags.register("qingyueshui", qingyueshui);
arenaTags.register("WaterFirePledgeTag", WaterFirePledgeTag);
arenaTags.register("GrassWaterPledgeTag", GrassWaterPledgeTag);

declare module "../arena-tag" {
  interface ArenaTagClasses {
    FireGrassPledgeTag: typeof FireGrassPledgeTag;
    qingyuehuo: typeof qingyuehuo;
    qingyuecao: typeof qingyuecao;
    qingyueyan: typeof qingyueyan;
    qingyueshui: typeof qingyueshui;
    WaterFirePledgeTag: typeof WaterFirePledgeTag;
    GrassWaterPledgeTag: typeof GrassWaterPledgeTag;
  }
}
