/** Party members whom an encounter has taken out for a while. They come back, so their places are not free. */
export function countSetAsideMembers(): number {
  return 0;
}
