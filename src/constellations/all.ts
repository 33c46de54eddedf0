import "./jieming/aid";
import "./moments";

// Loads every series, which registers its nodes and hooks. No list to keep.
import.meta.glob("./series/**/*.ts", { eager: true });
