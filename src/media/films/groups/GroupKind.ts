/** What films are grouped by. */
export enum GroupKind {
  label = 1,
  class = 2,
  folder = 3,
}
