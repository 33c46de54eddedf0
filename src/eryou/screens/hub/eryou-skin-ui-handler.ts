import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { t } from "../../../core/text/i18n";
import { registerScreen } from "../../../ui/screens";
import { eryouDisplayFormOf } from "../../items/tickets";
import {
  equipEryouSkin,
  equippedEryouSkin,
  type EryouSkinDef,
  eryouSkinsFor,
  isEryouSkinOwned,
} from "../../skins/skins";
import { ensureEryouSkinsLoaded, eryouSkinSpriteKey } from "../../skins/textures";
import { EryouTextSize, goldIf } from "../kit/text";
import { EryouSubScreenHandler, type EryouSubScreenRequest, type EryouSubScreenRow } from "../sub-screen";

interface SkinRow extends EryouSubScreenRow {
  skin?: EryouSkinDef;
}

const { SUMMARY_GRAY, WINDOW } = TextStyle;
const { small, tiny } = EryouTextSize;

const say = (key: string, values?: Record<string, unknown>): string => t(`eryou/hub:skins.${key}`, values);

/** The middles of the two pictures. */
const [PLAIN_X, SKIN_X, PICTURE_Y] = [36, 130, 31];

/** Shows a species' skins beside its own look, and puts them on. */
export class EryouSkinUiHandler extends EryouSubScreenHandler<SkinRow> {
  protected screenTitle(): string {
    return say("title");
  }

  override show(request: EryouSubScreenRequest): boolean {
    const isShown = super.show(request);
    if (isShown) {
      ensureEryouSkinsLoaded(() => this.refresh());
    }
    return isShown;
  }

  get #worn(): EryouSkinDef | null {
    return equippedEryouSkin(this.species().speciesId);
  }

  protected buildRows(): SkinRow[] {
    const skins = eryouSkinsFor(this.species().speciesId);
    const plain: SkinRow = {
      label: say("plain"),
      state: say(this.#worn ? "takeOff" : "worn"),
      stateStyle: goldIf(!this.#worn),
      detail: say("plainDetail"),
      enabled: !!this.#worn,
      run: () => this.#applySkin(),
    };
    const none: SkinRow = {
      label: say("none"),
      state: say("later"),
      detail: say("noneDetail"),
      enabled: false,
      run: () => "",
    };
    return [plain, ...(skins.length > 0 ? skins.map((skin) => this.#skinRow(skin)) : [none])];
  }

  #skinRow(skin: EryouSkinDef): SkinRow {
    const isWorn = skin === this.#worn;
    const isOwned = isEryouSkinOwned(this.data, skin.id);
    return {
      skin,
      label: skin.name,
      state: say(isWorn ? "worn" : isOwned ? "putOn" : "locked"),
      stateStyle: goldIf(isWorn),
      detail: `${skin.desc}\n${say(isOwned ? "ownedDetail" : "lockedDetail")}`,
      enabled: isOwned && !isWorn,
      run: () => this.#applySkin(skin),
    };
  }

  #applySkin(skin?: EryouSkinDef): string {
    if (!equipEryouSkin(this.species().speciesId, skin?.id)) {
      this.getUi().playError();
      return say("refused");
    }
    const notice = skin ? say("nowWorn", { name: skin.name }) : say("nowPlain");
    this.notifyChanged(notice);
    return say("changed", { notice });
  }

  protected drawPanel({ skin, detail }: SkinRow): void {
    const { panel } = this;
    const species = this.species();
    const formIndex = eryouDisplayFormOf(this.rootId, species)?.formIndex;
    const centred = (x: number, y: number, text: string, style: TextStyle, size: number = tiny): void =>
      void panel.text(x, y, text, { style, size, width: 100 }).setOrigin(0.5, 0);

    panel.species(PLAIN_X, PICTURE_Y, species, 1.2, formIndex);
    centred(PLAIN_X, 62, say("original"), SUMMARY_GRAY);
    centred(74, PICTURE_Y - 4, "→", WINDOW, small);
    if (!(
      skin && panel.skinPortrait([SKIN_X, PICTURE_Y, 94, 60], eryouSkinSpriteKey(skin, { formIndex: formIndex ?? 0 }))
    )) {
      panel.species(SKIN_X, PICTURE_Y, species, 1.2, formIndex);
    }
    centred(SKIN_X, 62, skin?.name ?? say("original"), goldIf(!!skin, SUMMARY_GRAY));
    panel.text(2, 70, say(this.#stateOf(skin)), { style: goldIf(skin === this.#worn) });
    panel.paragraph(2, 79, skin?.desc ?? detail, { style: SUMMARY_GRAY, width: 180, maxLines: 2 });
    panel.text(2, 95, say("onlyLooks"), { style: SUMMARY_GRAY, size: tiny });
  }

  #stateOf(skin: EryouSkinDef | undefined): string {
    if ((skin ?? null) === this.#worn) {
      return "worn";
    }
    return !skin ? "backToOriginal" : isEryouSkinOwned(this.data, skin.id) ? "wearable" : "locked";
  }
}

registerScreen(UiMode.ERYOU_SKIN, () => new EryouSkinUiHandler(UiMode.ERYOU_SKIN), { menuButton: "leaves" });

declare module "../../../ui/screens" {
  interface ScreenRequests {
    [UiMode.ERYOU_SKIN]: EryouSubScreenRequest;
  }
}
