// The shop keeps the time of UTC+8, wherever the device is.

const HOUR = 60 * 60 * 1000;
const ZONE_OFFSET = 8 * HOUR;
const PERIOD = 12 * HOUR;
const DAY = 24 * HOUR;

const startOf = (span: number, now: number): number => Math.floor((now + ZONE_OFFSET) / span) * span - ZONE_OFFSET;

/** When the present shelf's period began: at midnight or at noon. */
export const getEryouShopAnchor = (now = Date.now()): number => startOf(PERIOD, now);

export const getEryouShopDayAnchor = (now = Date.now()): number => startOf(DAY, now);

export const msUntilEryouShopRefresh = (now = Date.now()): number => getEryouShopAnchor(now) + PERIOD - now;
