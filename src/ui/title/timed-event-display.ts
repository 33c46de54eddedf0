import Phaser from "phaser";
import { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { i18n, t } from "../../core/text/i18n";
import { untilLoaded } from "../../core/rendering/late-atlases";
import { type TimedEvent, TimedEventKind } from "../../run/events/timed-events";
import { addTextObject } from "../text/text";

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const BOTTOM = 170;
const COUNTDOWN_HEIGHT = 10;
const DEFAULT_SCALE = 0.18;

/** An event's banner and countdown on the title. Nobody waits for the picture, which is fetched only for this. */
export class TimedEventDisplay extends Phaser.GameObjects.Container {
  readonly #event: TimedEvent;
  #availableWidth = globalScene.scaledCanvas.width;
  #banner?: Phaser.GameObjects.Image;
  #countdown?: Phaser.GameObjects.Text;
  #timer?: ReturnType<typeof setInterval>;

  constructor(x: number, y: number, event: TimedEvent) {
    super(globalScene, x, y);
    this.#event = event;
    this.setVisible(false);
  }

  setup(): void {
    const { bannerKey, eventType, scale = DEFAULT_SCALE, yOffset = 0 } = this.#event;
    if (!bannerKey) {
      return;
    }
    const counts = eventType !== TimedEventKind.NO_COUNTDOWN;
    const [x, y] = [this.#availableWidth / 2, BOTTOM - (counts ? COUNTDOWN_HEIGHT : 0) - yOffset];
    this.#banner = globalScene.add.image(x, y, "").setName("img-event-banner").setOrigin(0.5, 1).setScale(scale);
    this.add(this.#banner.setVisible(false));
    void this.#fetchBanner(bannerKey + bannerLanguage(this.#event));
    if (counts) {
      this.#countdown = addTextObject(x, y + 2, "", TextStyle.WINDOW).setName("text-event-timer");
      // With a dark rim, to be read on any landscape.
      this.add(this.#countdown.setScale(0.15).setOrigin(0.5, 0).setShadow(0, 0).setStroke("#281c40", 14));
      this.updateCountdown();
    }
  }

  async #fetchBanner(key: string): Promise<void> {
    if (!globalScene.textures.exists(key)) {
      globalScene.loadImage(key, "events");
      await untilLoaded();
    }
    if (this.active && globalScene.textures.exists(key)) {
      this.#banner!.setTexture(key).setVisible(true);
    }
  }

  /** Of the room that it stands in the middle of. */
  setWidth(width: number): void {
    if (width !== this.#availableWidth) {
      this.#availableWidth = width;
      const x = width / 2 + (this.#event.xOffset ?? 0);
      this.#banner?.setX(x);
      this.#countdown?.setX(x);
    }
  }

  show(): void {
    this.setVisible(true);
    this.updateCountdown();
    clearInterval(this.#timer);
    this.#timer = setInterval(() => this.updateCountdown(), SECOND);
  }

  clear(): void {
    this.setVisible(false);
    clearInterval(this.#timer);
  }

  updateCountdown(): void {
    this.#countdown?.setText(this.timeToGo(this.#event.endDate));
  }

  timeToGo(date: Date): string {
    const left = Math.abs(date.getTime() - Date.now());
    return t("menu:eventTimer", {
      days: twoDigits(left / DAY),
      hours: twoDigits((left % DAY) / HOUR),
      mins: twoDigits((left % HOUR) / MINUTE),
      secs: twoDigits(Math.round((left % MINUTE) / SECOND)),
    });
  }
}

const twoDigits = (count: number): string => String(Math.trunc(count)).padStart(2, "0");

function bannerLanguage({ availableLangs = [] }: TimedEvent): string {
  const language = i18n.resolvedLanguage;
  if (!language || availableLangs.length === 0) {
    return "";
  }
  return availableLangs.includes(language) ? language : "en";
}
