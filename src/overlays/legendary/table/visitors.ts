import { type LegendaryEntry, entry } from "../entry";

const ARRIVAL = "star-dome tractor-beam flying-saucer";

/** The ultra beasts. Each arrives in the same beam, with what it has understood of our world. */
// oxfmt-ignore
export const VISITORS: LegendaryEntry[] = [
  entry("QUINDLE", "放飞自我", "#1c0826 #541e4a #a83f7f #b84f8f",
    `${ARRIVAL} fire-particle:spot*6 confetti:speck*16`),
  entry("ARBOFAUX", "自以为+大树", "#06161a #163c37 #2f7562 #3f8572",
    `${ARRIVAL} life-tree-trunk leaf-blade:spot*2 time-gear:spot*4 green-leaf:speck*12`),
  entry("BOVIFAUX", "自以为+奶牛", "#0a1620 #244035 #4a7f55 #5a8f65",
    `${ARRIVAL} rolling-hills muscle-flex:spot*2 straw:speck*8 picket-fence`),
  entry("PLUVIFAUX", "自以为+下雨", "#081228 #1a3256 #35629a #4572aa",
    `${ARRIVAL} thunder-cloud:cloud*3 electric-wire:lane*4 jellyfish-tentacle:lane*6 raindrop:speck*16`),
  entry("DOMIFAUX", "自以为+房屋", "#140f1c #3b2b2c #755545 #856555",
    `${ARRIVAL} city-skyline volcano-smoke:spot*2 heavy-slam:spot-4 door:spot-3`),
  entry("AVIFAUX", "自以为+小鸟", "#0c1838 #253e6b #4a78b8 #5a88c8",
    `${ARRIVAL} defiant-storm:spot*2 power-pose:spot*4 loose-feather:speck*10`),
  entry("PISCIFAUX", "自以为+鲜鱼", "#05061f #1a164a #3a2f8a #4a3f9a",
    `${ARRIVAL} sea-swell:swell*2 gluttony-aura:spot*2 jellyfish-glow:spot*4 water-bubble:speck*14`),
  entry("MADAMFAUX", "自以为+夫人", "#18061f #421945 #80357f #90458f",
    `${ARRIVAL} elegant-stride pheromone-wave:wave*2 jellyfish-tentacle:lane*6 flower-bloom:speck*6`),
  entry("TUESDAFAUX", "自以为+周二", "#12122a #2f3154 #5a5f94 #6a6fa4",
    `${ARRIVAL} blueprint-grid hypnosis-glow:spot*4 loose-page:speck*10`),
  entry(["BABIFAUX", "ADULTIFAUX"], "自以为+婴儿 自以为+大人", "#0a1a26 #1b434c #358085 #459095",
    `${ARRIVAL} power-surge ultra-space:spot*2 pink-bubble:spot*4 loose-page:speck*4`),
];
