import type { Shell } from "./shell";

const MARKER = "boot-restart-done";

/** On some phones the picture stays black on the app's very first start. Starting its process once more helps. */
export async function restartOnFirstStart(shell: Shell): Promise<void> {
  try {
    if (await shell.fileExists(MARKER).catch(() => false)) {
      return;
    }
    await shell.writeFile(MARKER, `${Date.now()}`);
  } catch (error) {
    console.warn("[boot] 首启标记处理失败（不影响启动）:", error);
    return;
  }
  console.log("[boot] 首次启动：2 秒后进程级重启一次（规避首启渲染黑屏）");
  setTimeout(async () => {
    try {
      await shell.restartApp();
    } catch {
      window.location.reload();
    }
    setTimeout(() => {
      if (!document.hidden) {
        window.location.reload();
      }
    }, 1500);
  }, 2000);
}
