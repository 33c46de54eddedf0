/** An error's message, or whatever else was thrown as text. A bridge's errors need not be the page's own kind. */
export const reasonOf = (error: unknown): string => String((error as Partial<Error> | null)?.message ?? error);

/** Only this text tells a dialog that was left from one that has failed. */
export const isCancel = (error: unknown): boolean => reasonOf(error).includes("用户取消");

export const ignore = (): void => {};
