// Loads every screen, which registers itself for its mode.
import.meta.glob(["../**/*-ui-handler.ts", "../**/*-scene-handler.ts", "../../{pt-mode,talents}/**/*-ui-handler.ts"], {
  eager: true,
});
