// Takes the place of an older worker wherever one is still registered; the page registers none.
self.addEventListener("install", () => console.log("Service worker installing..."));
