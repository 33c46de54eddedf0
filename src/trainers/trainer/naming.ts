import { TrainerSlot, TrainerVariant } from "../../core/enums/trainer";
import { t } from "../../core/text/i18n";
import type { Trainer } from "../trainer";
import { toTextKey } from "../trainer-config";

const classOf = (name: string): string => t(`trainerClasses:${toTextKey(name)}`);

/**
 * What messages call the trainer: a leader by title and name, others by their class and a name of their own, a grunt by
 * his class alone.
 */
export function getName(trainer: Trainer, trainerSlot: TrainerSlot, includeTitle: boolean): string {
  const { config, variant, name, partnerName } = trainer;
  const title = config.getTitle(trainerSlot, variant);
  if (!name && title.toLowerCase().includes("grunt")) {
    const text = classOf(title);
    console.log(`Localized grunt name: ${text}`);
    return text;
  }
  if (config.titleDouble && variant === TrainerVariant.DOUBLE && !config.doubleOnly) {
    return `${config.titleDouble} ${t(`trainerNames:${toTextKey(config.nameDouble!)}`)}`;
  }
  const rank = variant === TrainerVariant.FEMALE ? config.titleFemale : config.title;
  const prefix = includeTitle ? (name ? classOf(title) : rank) : undefined;
  const shown = name ? ownName(name, partnerName, trainerSlot) : title;
  return prefix ? `${prefix} ${shown}` : shown;
}

function ownName(name: string, partnerName: string | undefined, trainerSlot: TrainerSlot): string {
  switch (trainerSlot) {
    case TrainerSlot.TRAINER:
      return name;
    case TrainerSlot.TRAINER_PARTNER:
      return partnerName || name;
    default:
      return partnerName ? `${name} & ${partnerName}` : name;
  }
}
