import { AbilityId } from "../core/enums/ability-id";
import { toCamelCaseString } from "../core/format";
import { t } from "../core/text/i18n";
import {
  type AbAttr,
  type AbAttrArgs,
  type AbAttrName,
  type AbAttrOf,
  abAttrs,
  type CritterCondition,
} from "./ab-attr";

/** What an ability is called, when it works, and its effects in the order in which they act. */
export class Ability {
  readonly id: AbilityId;
  readonly generation: number;
  readonly attrs: AbAttr[] = [];
  /** The ability works while all of these hold for its owner. */
  readonly conditions: CritterCondition[] = [];
  name = "";
  description = "";
  nameAppend = "";
  isBypassFaint = false;
  isIgnorable = false;
  isUnimplemented = false;
  readonly #attrsByName = new Map<AbAttrName, AbAttr[]>();

  constructor(id: AbilityId, generation: number) {
    this.id = id;
    this.generation = generation;
    this.localize();
  }

  localize(): void {
    if (this.id === AbilityId.NONE) {
      return;
    }
    const key = `ability:${toCamelCaseString(AbilityId[this.id])}`;
    this.name = `${t(`${key}.name`)}${this.nameAppend}`;
    this.description = t(`${key}.description`);
  }

  /** Subclasses of the named class count. */
  getAttrs<K extends AbAttrName>(name: K): AbAttrOf<K>[] {
    let found = this.#attrsByName.get(name);
    if (!found) {
      found = this.attrs.filter((attr) => abAttrs.is(attr, name));
      this.#attrsByName.set(name, found);
    }
    return found as AbAttrOf<K>[];
  }

  hasAttr(name: AbAttrName): boolean {
    return this.getAttrs(name).length > 0;
  }

  attr<K extends AbAttrName>(name: K, ...args: AbAttrArgs<K>): this {
    return this.#add(abAttrs.create(name, ...args) as AbAttr);
  }

  /** As `attr`, for an effect that works only while `condition` holds for the owner. */
  conditionalAttr<K extends AbAttrName>(condition: CritterCondition, name: K, ...args: AbAttrArgs<K>): this {
    return this.#add((abAttrs.create(name, ...args) as AbAttr).addCondition(condition));
  }

  /** Goes on working while its owner has no HP left. */
  bypassFaint(): this {
    this.isBypassFaint = true;
    return this;
  }

  /** Stops working against a move that ignores abilities. */
  ignorable(): this {
    this.isIgnorable = true;
    return this;
  }

  condition(condition: CritterCondition): this {
    this.conditions.push(condition);
    return this;
  }

  partial(): this {
    return this.#mark(" (P)");
  }

  /** Has yet to be built: it does nothing. */
  unimplemented(): this {
    this.isUnimplemented = true;
    return this.#mark(" (N)");
  }

  /** Notes in the table that a rare case goes another way than one expects. */
  edgeCase(): this {
    return this;
  }

  #mark(mark: string): this {
    this.nameAppend += mark;
    this.localize();
    return this;
  }

  #add(attr: AbAttr): this {
    attr.ability = this;
    this.attrs.push(attr);
    this.#attrsByName.clear();
    return this;
  }
}

/** By `AbilityId`. `initAbilities` appends everything after the empty ability. */
export const allAbilities: Ability[] = [new Ability(AbilityId.NONE, 3)];

/** Those that may be dealt, sold or given. */
export const getBuiltAbilities = (): AbilityId[] =>
  allAbilities.flatMap(({ id, isUnimplemented }) => (id === AbilityId.NONE || isUnimplemented ? [] : id));
