import type Phaser from "phaser";

/** What the start needs of the phone app around the page. */
export interface Shell {
  isNativePlatform(): boolean;
  PermissionDialog: { shouldShow(): boolean; show(): Promise<boolean> };
  screenOrientationHandler: { initialize(game: Phaser.Game): unknown };
  mobileInitializer: { initialize(): Promise<void> };
  splashPopup: { show(): unknown };
  initSoftKeyboardAdapt(): void;
  patchMobileSaveIo(): void;
  /** Whether a waiting package of program files was installed; then the page is about to reload. */
  handleIncomingPkgFile(): Promise<boolean>;
  handleIncomingSaveFile(): Promise<void>;

  /** Files in the app's data directory */
  fileExists(path: string): Promise<boolean>;
  writeFile(path: string, text: string): Promise<unknown>;

  /** Starts the app's process anew. */
  restartApp(): Promise<void>;
  onBackButton(pressed: () => void): Promise<unknown>;
  onAppStateChange(changed: (isActive: boolean) => void): Promise<unknown>;
}

const nothing = async (): Promise<void> => {};

/** Does nothing; shell/load.ts lays over it what the page at hand can do. */
export const bareShell: Shell = {
  isNativePlatform: () => false,
  PermissionDialog: { shouldShow: () => false, show: async () => true },
  screenOrientationHandler: { initialize: nothing },
  mobileInitializer: { initialize: nothing },
  splashPopup: { show: nothing },
  initSoftKeyboardAdapt: () => {},
  patchMobileSaveIo: () => {},
  handleIncomingPkgFile: async () => false,
  handleIncomingSaveFile: nothing,
  fileExists: async () => false,
  writeFile: nothing,
  restartApp: nothing,
  onBackButton: nothing,
  onAppStateChange: nothing,
};
