// Loads the talents' modules that register themselves.
import "./gifts";
import "./moments";
