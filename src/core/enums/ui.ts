export enum UiTheme {
  DEFAULT = 0,
  LEGACY = 1,
}

export enum WindowVariant {
  NORMAL = 0,
  THIN = 1,
  XTHIN = 2,
}

/** The easing families of the engine's tweens. */
export enum EaseType {
  NONE = 0,
  LINEAR = "Linear",
  QUADRATIC = "Quad",
  CUBIC = "Cubic",
  QUARTIC = "Quart",
  QUINTIC = "Quint",
  SINUSOIDAL = "Sine",
  EXPONENTIAL = "Expo",
  CIRCULAR = "Circ",
  ELASTIC = "Elastic",
  BACK = "Back",
  BOUNCE = "Bounce",
  STEPPED = "Stepped",
}
