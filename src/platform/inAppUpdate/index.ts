/** The store's own update of the installed application (Android). */
export const InAppUpdate = {
  checkUpdate: (_staleDays: number) => {},
  restartAppCompletely: () => {},
  /** Calls the listener when an update has finished installing. */
  onInstalled: (_listener: () => void) => () => {},
};
