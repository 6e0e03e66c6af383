import { joinAddress } from '@/net/address';
import type { IMGroup } from './records';

const NAMED_MEMBERS = 4;

export const imDisplayFormat = {
  /** The picture host makes the size whose name follows the "!". */
  getFaceImgUrl: (host: string, path: string | undefined, size: string) =>
    `${joinAddress(host, path || '/imface.jpg')}!${size}`,

  /** Without a name of its own, a group goes by those of its first members. */
  getGroupName: ({ Name, Members }: Partial<IMGroup>) =>
    Name ||
    (Members ?? [])
      .slice(0, NAMED_MEMBERS)
      .map((member) => member.Name || member.IMNr)
      .join('、'),
};
