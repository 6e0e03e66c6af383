import { areaScreens } from '@/navigation';

/** What users agree to. The texts stand in the app, since they are read before any consent. */
export const legalScreens = areaScreens(
  () => import('./lazy'),
  ['ServiceAgreement', 'PrivacyPolicy', 'ServiceAgreementPage', 'PrivacyPolicyPage'],
);
