import type { IMGroup } from './records';

export const imDisplayFormat = {
  getGroupName: (group: Partial<IMGroup>) => group.Name ?? '',
};
