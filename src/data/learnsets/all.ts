// Fills the tables of who learns what.
import "./fill-level-moves";
import "./fill-machine-moves";
