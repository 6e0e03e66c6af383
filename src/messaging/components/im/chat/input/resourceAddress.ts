import { joinAddress } from '@/net/address';
import { imClient } from '@/messaging/core';

/** Where the picture of a pack lies. */
export const resourceAddress = (path: string) => joinAddress(imClient.config?.imResUrl ?? '', path);
