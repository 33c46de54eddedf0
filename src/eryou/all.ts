// Loads Eryou's modules that register themselves. Its screens come later, see load.ts.
import "./battle/badges";
import "./battle/moments";
import "./battle/team-moves";
import "./run/moments";
import "./skins/worn";
