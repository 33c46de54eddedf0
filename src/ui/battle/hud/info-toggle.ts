/** Shows more while the info button is held. */
export interface InfoToggle {
  isActive(): boolean;
  toggleInfo(force?: boolean): void;
}
