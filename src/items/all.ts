// Loads every item in effect and every pool, which register themselves.
import.meta.glob(["./effects/*.ts", "./pools/*.ts"], { eager: true });
