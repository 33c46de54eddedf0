import { getCookie, removeCookie, sessionIdKey } from "../core/platform/cookies";
import { Tutorial } from "../core/enums/ui";
import { UiMode } from "../core/enums/ui-mode";
import { globalScene } from "../core/global-scene";
import { guarded } from "../core/guarded";
import { Phase, phases } from "../core/phase";
import { bypassLogin } from "../core/platform/standalone";
import { t } from "../core/text/i18n";
import { signInWith } from "../save/external-logins";
import { hasStoredSystem, setDamagedSystemAside } from "../save/game-data/system";
import { tellSaveNotices } from "../save/notices";
import { changePlayer, findPlayer, type Player } from "../save/player";
import { handleTutorial } from "../ui/tutorial";

/** Finds out who is playing, and brings their save. */
export class LoginPhase extends Phase {
  readonly #showText: boolean;

  constructor(showText = true) {
    super();
    this.#showText = showText;
  }

  override start(): void {
    this.#attempt(this.#enter());
  }

  #attempt(login: Promise<void>): void {
    void login.catch((error: unknown) => {
      console.error("The login failed:", error);
      this.#waitForServer();
    });
  }

  async #enter(): Promise<void> {
    const hasSession = bypassLogin || !!getCookie(sessionIdKey);
    await globalScene.ui.setMode(UiMode.LOADING, {});
    const [player, status] = hasSession ? await findPlayer() : [null];
    if (player) {
      welcome(player);
      await this.#loadSave();
    } else if (!status || status === 400) {
      this.#askWho();
    } else if (status === 401) {
      startOver();
    } else {
      this.#waitForServer();
    }
  }

  async #loadSave(): Promise<void> {
    const { gameData, player } = globalScene;
    if ((await gameData.loadSystem()) || (bypassLogin && !hasStoredSystem(player))) {
      await tellSaveNotices();
      this.end();
      return;
    }
    // The failed attempt may have filled half of it.
    changePlayer(player);
    const fresh = player.progress;
    fresh.notices.add(t("menu:failedToLoadSaveData"));
    gameData.notices.forEach((notice) => fresh.notices.add(notice));
    // With an account, a new save would take the place of the one that the server still has.
    const canGoOn =
      bypassLogin && guarded("The save can't be set aside:", () => (setDamagedSystemAside(fresh), true), false);
    await tellSaveNotices();
    if (canGoOn) {
      this.end();
    } else {
      globalScene.reset({ rebuildDisplay: true });
    }
  }

  #askWho(): void {
    const { ui } = globalScene;
    if (this.#showText) {
      ui.showText(t("menu:logInOrCreateAccount"));
    }
    globalScene.playSound("ui/menu_open");
    const buttonActions = [
      () => this.#attempt(this.#greet(() => this.#loadSave())),
      () => this.#register(),
      () => signInWith("discord"),
      () => signInWith("google"),
    ];
    void ui.setMode(UiMode.LOGIN_FORM, { buttonActions });
  }

  #register(): void {
    globalScene.playSound("ui/menu_open");
    const buttonActions = [
      // Who has just come has no save yet, unless the server has forgotten an account of that name.
      () => this.#attempt(this.#greet(() => (hasStoredSystem(globalScene.player) ? this.#loadSave() : this.end()))),
      () => {
        globalScene.unshiftPhase(new LoginPhase(false));
        super.end();
      },
    ];
    void globalScene.ui.setMode(UiMode.REGISTRATION_FORM, { buttonActions });
  }

  async #greet(goOn: () => void | Promise<void>): Promise<void> {
    globalScene.ui.playSelect();
    const [player] = await findPlayer();
    if (player) {
      welcome(player);
      await goOn();
    } else {
      startOver();
    }
  }

  #waitForServer(): void {
    globalScene.unshiftPhase(phases.create("UnavailablePhase"));
    super.end();
  }

  override end(): void {
    void this.#leadOn();
  }

  async #leadOn(): Promise<void> {
    await globalScene.ui.setMode(UiMode.MESSAGE);
    if (!globalScene.gameData.gender) {
      globalScene.unshiftPhase(phases.create("SelectGenderPhase"));
    }
    await handleTutorial(Tutorial.Intro);
    super.end();
  }
}
phases.register("LoginPhase", LoginPhase);

function welcome(player: Player): void {
  const { name, progress } = globalScene.player;
  changePlayer(player);
  if (player.name === name) {
    // What went wrong before the page began anew has yet to be told.
    progress.notices.forEach((notice) => player.progress.notices.add(notice));
    progress.failedRuns.forEach((text, slot) => player.progress.failedRuns.set(slot, text));
  }
}

/** The session is not worth anything: the game begins again, at the login. */
function startOver(): void {
  removeCookie(sessionIdKey);
  globalScene.reset({ rebuildDisplay: true, newGameData: true });
}

/** Waits until the account server answers again. */
export class UnavailablePhase extends Phase {
  override start(): void {
    const reconnected = (): void => {
      globalScene.unshiftPhase(new LoginPhase(true));
      this.end();
    };
    void globalScene.ui.setMode(UiMode.UNAVAILABLE, { reconnected });
  }
}
phases.register("UnavailablePhase", UnavailablePhase);

declare module "../core/phase" {
  interface PhaseClasses {
    LoginPhase: typeof LoginPhase;
    UnavailablePhase: typeof UnavailablePhase;
  }
}
