// What plays a run. It is fetched while the title is shown.
import "./data/learnsets/all";
import "./abilities/all";
import "./battle/phases/all";
import "./encounters/definitions/all";
import "./constellations/all";
import "./eryou/all";
import "./items/all";
import "./moves/attrs/all";
import "./pt-mode/moments";
import "./talents/all";
import "./ui/screens/all";

export { initPlayTables } from "./loading/play-tables";
