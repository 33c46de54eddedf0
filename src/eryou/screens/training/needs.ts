import { EryouPanel } from "../kit/panel";

export interface Need {
  label: string;
  have: number;
  need: number;
}

const PITCH = 16;

/** The parts of a price against the player's stock, in as many columns as it takes to fit them in. */
export function drawNeeds(panel: EryouPanel, y: number, needs: Need[], columns: number): void {
  const width = panel.panelWidth / columns;
  needs.forEach(({ label, have, need }, i) => {
    const cell = panel.put(new EryouPanel((i % columns) * width, y + Math.floor(i / columns) * PITCH, width));
    cell.needRow(0, label, have, need);
  });
}
