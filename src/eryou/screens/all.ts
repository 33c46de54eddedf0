// Loads every screen of the mode, which registers itself.
import.meta.glob("./**/*-ui-handler.ts", { eager: true });

export {};
