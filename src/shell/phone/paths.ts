/** Whether a relative path stays within the directory it is joined to. */
export function isSafePath(path: unknown): path is string {
  return (
    typeof path === "string" &&
    !path.includes("\\") &&
    path.split("/").every((segment) => !["", ".", ".."].includes(segment))
  );
}

/** A save's file is named after the trainer, who may be called anything. */
export const toSafeFileName = (name: string): string => name.replace(/[/\\:*?"<>|\p{Cc}]/gu, "_");
