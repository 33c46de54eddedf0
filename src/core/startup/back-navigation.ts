/** Goes the way of every key: through the engine and the player's key bindings. */
export function pressEscape(): void {
  for (const type of ["keydown", "keyup"]) {
    window.dispatchEvent(new KeyboardEvent(type, { key: "Escape", code: "Escape", keyCode: 27 }));
  }
}

/** Going back in the browser never leaves the game: there is always one more entry to go back from. */
export function pressEscapeOnBack(): void {
  addEntry();
  window.addEventListener("popstate", () => {
    pressEscape();
    addEntry();
  });
}

function addEntry(): void {
  try {
    history.pushState(null, "");
  } catch {
    // Browsers limit how many entries a page may add; then going back leaves it.
  }
}
