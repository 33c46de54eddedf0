export const LOADING_SCENE = "loading";
