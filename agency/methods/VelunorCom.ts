import { anything } from '../fields';
import { service, type Methods } from '../method';

export const VelunorCom: Methods = {
  APPVersionByCondition: service(anything, (_, { version }) => ({ APPVersions: [version] })),
};
