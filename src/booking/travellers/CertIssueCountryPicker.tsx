import { NationalityPicker } from './NationalityPicker';

interface Props {
  /** Of a certificate, whose country is written into it. */
  info: { CertIssue?: string; CertIssueName?: string };
}

/** Answers which country has issued a certificate. */
export const CertIssueCountryPicker = ({ info }: Props) => (
  <NationalityPicker
    callback={({ Code, CName }) =>
      void Object.assign(info, { CertIssue: Code, CertIssueName: CName })
    }
  />
);
