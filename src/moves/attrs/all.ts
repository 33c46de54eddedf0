// Loads every module of attributes, which registers its classes.
import.meta.glob(["./**/*.ts", "!./all.ts"], { eager: true });
