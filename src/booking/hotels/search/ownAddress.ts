import { lookupPublicIp } from '@/net/publicIp';

let known = '';

/** The device's address outside, which searches for hotels carry. None of them waits for it. */
export const ownAddress = () => known;

export async function findOwnAddress() {
  known = (await lookupPublicIp()) || known;
}
