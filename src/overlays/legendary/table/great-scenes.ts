import { type LegendaryEntry, entry } from "../entry";

/** The seven whose scenes were composed for them alone. */
// oxfmt-ignore
export const GREAT_SCENES: LegendaryEntry[] = [
  entry("EDENORA", "有园再见", "#03140a #082a14 #0f4a24 #1a6e36 #3fa855",
    `geomancy-aura rolling-hills rainbow-antler-glow:glow*2 growing-vine:vine*3 life-tree-trunk
     life-tree-branch:branch*4 glowing-leaf:leaf*8 life-fruit:fruit*3 blooming-flower:flower*4
     life-particle:particle*6 fairy-sparkle:sparkle*4 life-energy-wave`),
  { ...entry("OROGATH", "山下有山", "#0d0402 #2a0a04 #551406 #8f260a #d8480f",
    `mountain-range heat-distortion molten-glow thick-volcano-smoke:smoke*4 lava-eruption:eruption*2
     lava-fountain:fountain*2 volcano-mountain volcano-crater molten-lava-stream:stream*3 flying-rock:rock*5
     lava-spark:spark*8 ground-fissure:fissure*3 fire-shockwave`), sceneClass: "volcano-scene" },
  entry("LIMNARETH", "湖里有底", "#020818 #051838 #08305f #0c4f8f #1678c2",
    `ocean-sovereignty tidal-wall ocean-floor deep-sea-trench storm-cloud:cloud*3 ocean-lightning:bolt*5
     primal-reversion-glow primordial-energy mega-tsunami-wave:wave*2 tsunami-crest:crest*2
     giant-whirlpool:vortex*3 water-tornado:tornado*2 powerful-current:current*4 hydro-pillar:pillar*2
     massive-water-sphere:sphere*3 origin-pulse-ring:ring*3 water-splash:splash*6 deep-sea-bubble:bubble*5
     hydro-pump-blast`),
  entry("CAELAVOR", "手到擎来", "#030c1c #07203a #0b3f58 #136a74 #22a08e",
    `air-lock-field sky-lord-corona mega-evolution-aura mega-dragon-tornado:tornado*3 sky-pillar-tower:tower*3
     sky-pillar-base pillar-cloud:cloud*2 dragon-ascent-beam delta-stream-wind ozone-shield:shield*3
     dragon-pulse-wave:wave*2 dragon-energy-sphere:sphere*2 dragon-scale:scale*3 ozone-particle:particle*5
     tornado-debris:debris*4 blazing-trail:trail*2 giant-meteor:meteor-1 meteor-explosion:explosion-1
     mega-stone-glow extreme-speed-trail`),
  entry("CELWYN", "塞尔温", "#04031a #0d0a33 #1d1558 #352585 #5a40b8",
    `star-dome starfield-layer:layer*3 nebula-cloud:cloud*2 cosmic-spiral cosmic-power-aura wish-granting-light
     millennium-wish-power cosmic-stardust:dust*4 massive-comet-tail:tail*2 giant-millennium-comet:comet*2
     comet-nucleus:nucleus*2 tail-sparkle:sparkle*4 constellation-line:line*3 constellation-glint:con-glint*4
     cosmic-energy-ring:ring*3 shooting-glint:glint*10 wish-tag:spot*4 doom-desire-sphere doom-desire-explosion`),
  entry("VORLAXIS", "全书完", "#05010d #14052b #2a0c52 #4a1785 #7a2fc0",
    `deep-space-void distant-stars:layer*2 extraterrestrial-energy regeneration-field aurora-borealis:aurora*3
     mutation-aura massive-dna-helix:helix*3 giant-meteor-carrier meteor-cracks:crack*3 virus-glow-core
     alien-virus-core dna-base-pair:pair*2 cosmic-gamma-ray:ray*5 radiation-wave:wave*2
     form-change-crystal:crystal-attack form-change-crystal:crystal-defense form-change-crystal:crystal-speed
     form-change-crystal:crystal-normal crystal-shard:shard*4 virus-particle:particle*8 psycho-boost-core
     psycho-boost-ring:ring-1 psycho-boost-beam loose-page:speck*6`),
  entry("REXOMNUS", "山下睡王", "#0d0905 #241a0f #43321d #6b5230 #9a7844",
    `rock-energy-field giant-ancient-power clear-body-aura rock-armor-layer:layer*3 stone-edge-spike:spike*5
     giant-rock-body rock-leg:leg-left rock-leg:leg-right rock-arm:arm-left rock-arm:arm-right
     boulder-shadow:shadow*4 massive-boulder:boulder*4 earthquake-crack:crack*5 ground-shatter:shatter*3
     ancient-rock-rune:rune*5 rune-glow-circle:circle*3 rock-storm-particle:particle*4 sandstorm-dust:dust*5
     rock-blast-explosion:explosion-1 snore:speck*3`),
];
