import type { BattleScene } from "../../battle/battle-scene";
import type { SpeciesId } from "../../core/enums/species-id";
import { guarded } from "../../core/guarded";
import type { LegendaryKind } from "../legendary-popup";
import { getLegendaryConfig, type LegendaryConfig } from "./config";
import styleSheet from "./styles/sheet.css?inline";

const EXIT_MS = 300;

const SIMPLE_SCENE = ["simple-glow", "simple-particle p1", "simple-particle p2", "simple-particle p3"];

/** Lays the announcement over the whole window. It takes no input: the game goes on beneath it. */
export class LegendaryPopupManager {
  private container?: HTMLElement;
  private styleElement?: HTMLStyleElement;
  private isPaused = false;
  private previousGameSpeed = 1;

  init(): void {
    if (this.container) {
      return;
    }
    this.container = document.createElement("div");
    this.container.id = "legendary-popup-container";
    this.container.hidden = true;
    document.body.append(this.container);
    this.injectStyles();
  }

  injectStyles(): void {
    if (this.styleElement) {
      return;
    }
    this.styleElement = document.createElement("style");
    this.styleElement.textContent = styleSheet;
    document.head.append(this.styleElement);
  }

  /** Takes the place of any popup that is still there. All kinds look alike. */
  show(name: string, _kind: LegendaryKind, speciesId: SpeciesId, simplified = false): void {
    this.init();
    if (!this.container) {
      return;
    }
    this.pauseGame();
    const config = getLegendaryConfig(name, speciesId);
    const card = buildCard(name, config, simplified);
    this.container.replaceChildren(card);
    this.container.hidden = false;
    // A transition starts only from a style that the browser has worked out, and a busy page may draw no frame in time.
    card.getBoundingClientRect();
    setTimeout(() => card.classList.add("show"), simplified ? 20 : 50);
    console.log(`[传说弹窗] 显示: ${name}, 移动端: ${simplified}, 配置:`, config);
  }

  close(): void {
    const { container } = this;
    if (!container) {
      return;
    }
    const card = container.firstElementChild;
    if (card) {
      card.classList.remove("show");
      setTimeout(() => {
        container.hidden = true;
        container.replaceChildren();
        this.resumeGame();
      }, EXIT_MS);
    } else {
      this.resumeGame();
    }
    console.log("[传说弹窗] 关闭");
  }

  /** Leaves the game speed alone: at a speed of 0, timers that start meanwhile would never end. */
  pauseGame(): void {
    withPausableScene("[传说弹窗] 暂停游戏失败:", (scene) => {
      this.previousGameSpeed = scene.gameSpeed || 1;
      scene.scene.pause();
      this.isPaused = true;
      console.log(`[传说弹窗] 游戏已暂停，原速度: ${this.previousGameSpeed}`);
    });
  }

  resumeGame(): void {
    if (!this.isPaused) {
      return;
    }
    withPausableScene("[传说弹窗] 恢复游戏失败:", (scene) => {
      scene.scene.resume();
      this.isPaused = false;
      console.log(`[传说弹窗] 游戏已恢复，速度: ${this.previousGameSpeed}`);
    });
  }
}

export const legendaryPopup = new LegendaryPopupManager();

/** Only a scene that the page offers as its global `globalScene` is paused. The game itself offers none. */
function withPausableScene(failureTag: string, action: (scene: BattleScene) => void): void {
  const { globalScene: scene } = globalThis as { globalScene?: BattleScene };
  guarded(failureTag, () => scene && action(scene), undefined);
}

function buildCard(name: string, config: LegendaryConfig, simplified: boolean): HTMLElement {
  const background = div("legendary-popup-bg");
  background.style.background = config.bgGradient;

  const animation = div("legendary-popup-animation");
  const content = div(
    "legendary-popup-content",
    div("legendary-popup-title", config.title),
    div("legendary-popup-subtitle", config.subtitle),
    div("legendary-popup-name", name),
  );
  const card = div("legendary-popup", background, animation, content);
  const { borderColor, glowColor } = config;
  if (simplified) {
    card.classList.add("mobile-optimized");
    card.style.border = `2px solid ${borderColor}`;
    card.style.boxShadow = `0 0 20px ${glowColor}`;
    animation.classList.add("mobile-simple");
    animation.append(...SIMPLE_SCENE.map((classes) => div(classes)));
  } else {
    card.style.border = `4px solid ${borderColor}`;
    card.style.boxShadow = `0 0 40px ${glowColor}, 0 0 80px ${glowColor}`;
    animation.innerHTML = config.animation;
  }
  return card;
}

function div(classes: string, ...children: (Node | string)[]): HTMLElement {
  const element = document.createElement("div");
  element.className = classes;
  element.append(...children);
  return element;
}
