/*
 * Draws the app's page for editing a passenger, filled with one made-up traveller and his
 * passport. It has no plain counterpart here.
 */
import { newPassenger } from '../../../src/booking/common/travellers/newPassenger';
import { PassengerEditPage } from '../../../src/booking/travellers/edit/PassengerEditPage';
import { EmptyScreen, Navigator } from '../../../src/navigation';
import { InPage } from './InPage';

const passport = { ProofType: 'PP', CertificateName: '护照', Number: 'E30000052', EndDate: null };
/**
 * The spread starts from a new passenger and overrides three fields. The one passport object is
 * both in Credentials and handed over as the selected certificate.
 */
const passenger = { ...newPassenger(), PersonCode: '1', FullName: '旅客', Credentials: [passport] };
const navigator = new Navigator({ component: EmptyScreen });

export const Editor = () => (
  <InPage>
    <PassengerEditPage
      navigator={navigator}
      passenger={passenger}
      selectedCertificate={passport}
      refresh={() => undefined}
    />
  </InPage>
);
