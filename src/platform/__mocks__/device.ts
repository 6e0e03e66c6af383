import type { Device } from '../device';

/** A phone that tells nothing of itself. */
export const device: Device = {
  buildNumber: '',
  model: '',
  systemVersion: '',
  androidLevel: 34,
  uniqueId: () => Promise.resolve('device'),
  ipAddress: () => Promise.resolve(''),
};
