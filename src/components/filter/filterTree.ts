export interface FilterMenuNode {
  /** For a group, its position counted from 1. For an entry, what its owner looks for. */
  value?: number | string | object;
  label: string;
  /** A group's entries, or those that an entry holds together. */
  children?: FilterMenuNode[];
  /** A group without entries. */
  isLeaf?: boolean;
  checked?: boolean;
  /** The entry that stands for "whichever". */
  all?: boolean;
  /** Opens a section of its group, under this header. */
  subtitle?: string;
  /** The address of a small picture. */
  icon?: string;
  disabled?: boolean;
  /** Of an `all` entry, which the entries of its section name as their `parentid`. */
  id?: number | string;
  parentid?: number | string;
}

/** A tree of its own, which can be ticked while the first one stays as it is. */
export const copyOf = (nodes: readonly FilterMenuNode[]): FilterMenuNode[] =>
  nodes.map((node) => ({ ...node, children: node.children && copyOf(node.children) }));

export interface TickedEntry {
  /** The group's position, counted from 1. */
  position: number;
  entry: FilterMenuNode;
}

const isTicked = ({ checked, all }: FilterMenuNode) => Boolean(checked) && !all;

const isEmpty = (value: FilterMenuNode['value']) => value == null || value === '';

/** The entries that an entry holds together; undefined for an ordinary one. */
const heldBy = (entry: FilterMenuNode) =>
  !isEmpty(entry.value) && entry.children?.length ? entry.children : undefined;

export const tickedEntries = (groups: readonly FilterMenuNode[]): TickedEntry[] =>
  groups.flatMap((group, index) =>
    (heldBy(group) ?? [])
      .flatMap((child) => heldBy(child) ?? child)
      .filter(isTicked)
      .map((entry) => ({ position: index + 1, entry })),
  );

/** Whether the group's dot is lit. */
export const hasTicked = ({ children = [] }: FilterMenuNode) =>
  children.some((child) => isTicked(child) || heldBy(child)?.some(isTicked));

/** What the menu lists beside its groups: the first one's entries while none is selected. */
export const entriesOf = (groups: readonly FilterMenuNode[], selected: FilterMenuNode['value']) => {
  const group = isEmpty(selected) ? groups[0] : groups.find(({ value }) => value === selected);
  return group?.children ?? [];
};
