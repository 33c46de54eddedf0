// Loads every encounter, which registers itself. One that has no module is never met.
import.meta.glob("./*/**/*.ts", { eager: true });
