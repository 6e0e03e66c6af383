/** The screens that load with the first of them. */
export { PrivacyPolicyPage, ServiceAgreementPage } from './formerPages';
export { PrivacyPolicy } from './PrivacyPolicy';
export { ServiceAgreement } from './ServiceAgreement';
