import type { SpeciesId } from "../core/enums/species-id";
import { globalScene } from "../core/global-scene";
import { isMobileDevice } from "../core/platform/device";
import { i18n, loadLateTexts } from "../core/text/i18n";

export type LegendaryKind = "legendary" | "ultra_beast" | "paradox";

/** Milliseconds until the popup starts to leave. */
const DISPLAY_TIMES = { mobileDuration: 3000, desktopDuration: 2500 };

/** Announces one of the rarest encounters. Fetches the popup when it is first needed, and cannot fail. */
export async function showLegendaryPopup(name: string, kind: LegendaryKind, speciesId: SpeciesId): Promise<void> {
  try {
    if (!globalScene.sys.renderer) {
      return;
    }
    const [{ legendaryPopup }] = await Promise.all([import("./legendary/manager"), loadLateTexts("legends")]);
    if (!i18n.exists("legends/popup:default.title")) {
      throw new Error("The popup's texts could not be fetched.");
    }
    const simplified = shouldUseSimplifiedAnimation();
    const duration = simplified ? DISPLAY_TIMES.mobileDuration : DISPLAY_TIMES.desktopDuration;
    legendaryPopup.show(name, kind, speciesId, simplified);
    setTimeout(() => legendaryPopup.close(), duration);
    console.log(`[传说弹窗] 显示: ${name}, 简化模式: ${simplified}, 时长: ${duration}ms`);
  } catch (error) {
    console.error("[传说弹窗] 显示失败:", error);
  }
}

/** The full scenes blur and glow a lot. */
export function shouldUseSimplifiedAnimation(): boolean {
  return isMobileDevice() || detectDevicePerformance() === "low";
}

export function detectDevicePerformance(): "high" | "medium" | "low" {
  const processors = navigator.hardwareConcurrency || 2;
  const gigabytes = (navigator as { deviceMemory?: number }).deviceMemory || 4;
  if (processors >= 8 && gigabytes >= (isMobileDevice() ? 6 : 8)) {
    return "high";
  }
  return processors >= 4 && gigabytes >= 4 ? "medium" : "low";
}
