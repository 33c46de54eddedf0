/**
 * The page runs in a desktop shell, the phone's app or an Android web view. Saves then stay on the device, and no account
 * server is asked.
 */
export const bypassLogin =
  ["require", "vantrelShell"].some((name) => name in window) || /;\s*wv\)/i.test(window.navigator?.userAgent ?? "");
