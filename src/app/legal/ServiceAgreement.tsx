/*
 * Binds the current service agreement to the shared legal page.
 */
import { LegalPage, type LegalPageProps } from './LegalPage';
import { serviceAgreement } from './serviceAgreementText';

interface Props extends LegalPageProps {
  ShowServiceAgreement?: boolean;
}

/**
 * The flag is taken out of the props and handed on as `overConsent`.
 */
export const ServiceAgreement = ({ ShowServiceAgreement, ...props }: Props) => (
  <LegalPage
    {...props}
    title="服务协议"
    text={serviceAgreement}
    overConsent={ShowServiceAgreement}
  />
);
