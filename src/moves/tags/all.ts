// Loads every module of tags, which registers its classes.
import.meta.glob(["./battler/*.ts", "./arena/*.ts"], { eager: true });
