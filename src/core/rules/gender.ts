import { Gender } from "../enums/creature";

export function getGenderSymbol(gender: Gender): string {
  return gender === Gender.MALE ? "♂" : gender === Gender.FEMALE ? "♀" : "";
}

export function getGenderColor(gender: Gender, shadow = false): string {
  switch (gender) {
    case Gender.MALE:
      return shadow ? "#006090" : "#40c8f8";
    case Gender.FEMALE:
      return shadow ? "#984038" : "#f89890";
    default:
      return "#ffffff";
  }
}
