/*
 * Binds the two former legal texts to the shared page, under the same titles as the current ones.
 */
import { formerPrivacyPolicy, formerServiceAgreement } from './formerTexts';
import { LegalPage, type LegalPageProps } from './LegalPage';

/** The texts under their former names; the travellers' sign-in once showed them. */
export const ServiceAgreementPage = (
  props: LegalPageProps & { ShowServiceAgreement?: boolean },
) => (
  <LegalPage
    {...props}
    title="服务协议"
    text={formerServiceAgreement}
    overConsent={props.ShowServiceAgreement}
  />
);

/**
 * The whole of `props` is spread, including the flag, which `LegalPage` does not read;
 * `overConsent` carries its value.
 */
export const PrivacyPolicyPage = (props: LegalPageProps & { ShowPrivacyPolicy?: boolean }) => (
  <LegalPage
    {...props}
    title="隐私政策"
    text={formerPrivacyPolicy}
    overConsent={props.ShowPrivacyPolicy}
  />
);
