import { AbAttr, abAttrs } from "../ab-attr";

// Attributes that others look for and act on themselves.

class MarkerAbAttr extends AbAttr {
  constructor() {
    super(false);
  }
}

/** The owner's moves make no contact. */
export class IgnoreContactAbAttr extends MarkerAbAttr {}
abAttrs.register("IgnoreContactAbAttr", IgnoreContactAbAttr);

/** Redirection does not turn the owner's moves. */
export class BlockRedirectAbAttr extends MarkerAbAttr {}
abAttrs.register("BlockRedirectAbAttr", BlockRedirectAbAttr);

/** Opponents' moves that aim at the owner cost one more PP. */
export class IncreasePpAbAttr extends MarkerAbAttr {}
abAttrs.register("IncreasePpAbAttr", IncreasePpAbAttr);

/** Moves by and against the owner never miss. */
export class AlwaysHitAbAttr extends MarkerAbAttr {}
abAttrs.register("AlwaysHitAbAttr", AlwaysHitAbAttr);

/** Contact moves go through protection for a quarter of their damage. */
export class IgnoreProtectOnContactAbAttr extends MarkerAbAttr {}
abAttrs.register("IgnoreProtectOnContactAbAttr", IgnoreProtectOnContactAbAttr);

/** Status moves bounce back. */
export class ReflectStatusMoveAbAttr extends MarkerAbAttr {}
abAttrs.register("ReflectStatusMoveAbAttr", ReflectStatusMoveAbAttr);

/** Nobody can copy the ability. */
export class UncopiableAbilityAbAttr extends MarkerAbAttr {}
abAttrs.register("UncopiableAbilityAbAttr", UncopiableAbilityAbAttr);

/** Nothing can switch the ability off or replace it. */
export class UnsuppressableAbilityAbAttr extends MarkerAbAttr {}
abAttrs.register("UnsuppressableAbilityAbAttr", UnsuppressableAbilityAbAttr);

/** The ability cannot be exchanged for another. */
export class UnswappableAbilityAbAttr extends MarkerAbAttr {}
abAttrs.register("UnswappableAbilityAbAttr", UnswappableAbilityAbAttr);

/** Belongs to one creature's body. Transformations take it over all the same: nothing asks for this yet. */
export class NoTransformAbilityAbAttr extends MarkerAbAttr {}
abAttrs.register("NoTransformAbilityAbAttr", NoTransformAbilityAbAttr);

/** The ability does not work in a fused creature. */
export class NoFusionAbilityAbAttr extends MarkerAbAttr {}
abAttrs.register("NoFusionAbilityAbAttr", NoFusionAbilityAbAttr);

/** Charging moves strike in the turn they are chosen. */
export class InstantChargeAbilityAbAttr extends MarkerAbAttr {}
abAttrs.register("InstantChargeAbilityAbAttr", InstantChargeAbilityAbAttr);

/** No move needs a turn of rest afterwards. */
export class NoRechargeAbilityAbAttr extends MarkerAbAttr {}
abAttrs.register("NoRechargeAbilityAbAttr", NoRechargeAbilityAbAttr);

declare module "../ab-attr" {
  interface AbAttrClasses {
    IgnoreContactAbAttr: typeof IgnoreContactAbAttr;
    BlockRedirectAbAttr: typeof BlockRedirectAbAttr;
    IncreasePpAbAttr: typeof IncreasePpAbAttr;
    AlwaysHitAbAttr: typeof AlwaysHitAbAttr;
    IgnoreProtectOnContactAbAttr: typeof IgnoreProtectOnContactAbAttr;
    ReflectStatusMoveAbAttr: typeof ReflectStatusMoveAbAttr;
    UncopiableAbilityAbAttr: typeof UncopiableAbilityAbAttr;
    UnsuppressableAbilityAbAttr: typeof UnsuppressableAbilityAbAttr;
    UnswappableAbilityAbAttr: typeof UnswappableAbilityAbAttr;
    NoTransformAbilityAbAttr: typeof NoTransformAbilityAbAttr;
    NoFusionAbilityAbAttr: typeof NoFusionAbilityAbAttr;
    InstantChargeAbilityAbAttr: typeof InstantChargeAbilityAbAttr;
    NoRechargeAbilityAbAttr: typeof NoRechargeAbilityAbAttr;
  }
}
