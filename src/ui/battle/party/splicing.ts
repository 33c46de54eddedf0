import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import { isBarredAlone, refuseUnfusing } from "../../../field/critter/life/fusion";
import type { PartyUiHandler } from "./party-ui-handler";

/** Takes a fusion apart, after a question. */
export function unsplice(screen: PartyUiHandler): void {
  const { critter } = screen;
  const partner = critter.fusionSpecies!.getName(critter.fusionFormIndex);
  screen.clearOptions();
  const refusal = refuseUnfusing(critter);
  if (refusal) {
    screen.notify(refusal);
    return;
  }
  const warning = isBarredAlone(critter) ? "unspliceBarred" : "unspliceConfirmation";
  const question = globalScene.gameMode.isSplicedOnly ? "unspliceHalves" : warning;
  screen.ask(
    t(`partyUiHandler:${question}`, { fusionName: partner, critterName: critter.name }),
    () => {
      const fusionName = critter.name;
      const finish = (): void => {
        screen.rebuildPartySlots();
        screen.showText(t("partyUiHandler:wasReverted", { fusionName, critterName: critter.name }), {
          callback: () => screen.showText("", { delay: 0 }),
          prompt: true,
        });
      };
      critter.unfuse().then(finish, (error: unknown) => {
        console.error("Failed to show a member after its fusion", error);
        finish();
      });
    },
    () => screen.showText("", { delay: 0 }),
  );
}
