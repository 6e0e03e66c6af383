/*
 * Binds the current privacy text to the shared legal page.
 */
import { LegalPage, type LegalPageProps } from './LegalPage';
import { privacyPolicy } from './privacyPolicyText';

interface Props extends LegalPageProps {
  ShowPrivacyPolicy?: boolean;
}

/**
 * Title and text follow the spread, so passed props cannot replace them.
 */
export const PrivacyPolicy = ({ ShowPrivacyPolicy, ...props }: Props) => (
  <LegalPage {...props} title="隐私政策" text={privacyPolicy} overConsent={ShowPrivacyPolicy} />
);
