// How the people and things of a scripted event come into view. None is met yet.

export function slideIntroVisuals(_duration: number): void {}

export function playEncounterIntro(_showMessage: boolean, end: () => void): void {
  end();
}
