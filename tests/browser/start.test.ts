import { story } from "./story";

story("the page starts", async (player) => {
  await player.shot("start");
});
