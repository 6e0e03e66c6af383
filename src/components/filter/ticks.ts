import type { FilterMenuNode } from './filterTree';

/**
 * What a tap on an entry does to its group, for the popups that own the tree and change it in place:
 * the `all` entry of a section is ticked exactly while no other entry of the section is.
 */
export function tickEntry({ children = [] }: FilterMenuNode, entry: FilterMenuNode) {
  const section = entry.all ? entry.id : entry.parentid;
  if (section === undefined) return;
  const others = children.filter(({ parentid }) => parentid === section);
  if (entry.all) others.forEach((other) => (other.checked = false));
  else entry.checked = !entry.checked;
  const all = children.find(({ id }) => id === section);
  if (all) all.checked = !others.some(({ checked }) => checked);
}

/** Leaves only the `all` entries ticked. */
export function clearTicks(groups: readonly FilterMenuNode[]) {
  for (const { children = [] } of groups)
    for (const entry of children) entry.checked = entry.id !== undefined;
}
