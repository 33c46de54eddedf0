// Loads every module of attributes, which registers its classes.
import.meta.glob("./attrs/**/*.ts", { eager: true });
