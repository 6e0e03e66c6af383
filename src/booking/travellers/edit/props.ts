import type { CertificateRecord } from '@/booking/common/travellers/certificates';
import type { Employee, Passenger } from '@/booking/common/travellers/travellers';
import type { HostProps } from '@/components/HostScreen';
import type { EmployeeProof } from '@/net/services/EmployeeInfo';
import type { PassengerCredential } from '@/net/services/PassengerInfo';

export interface EditProps<Record, Certificate extends CertificateRecord> extends HostProps {
  /**
   * On which he travels, if the product allows it; else the form begins with a blank one. Whoever is
   * new has none.
   */
  selectedCertificate?: Certificate | null;
  /** Of the product that is booked: chooses the types of certificates. */
  ProductCategoryID?: number;
  /** Of the trip: his certificate has to be good until then. */
  lastDay?: string;
  /** Told once the server has him, with the certificate that stood in the form. */
  refresh: (saved: Record, certificate: Certificate) => void;
  /** Told when the server may have taken something that `refresh` never tells: lists ask again. */
  renew?: () => void;
}

export interface PassengerEditProps extends EditProps<Passenger, PassengerCredential> {
  /** Nobody yet, when one is added. */
  passenger: Passenger | null;
}

export interface EmployeeTravellerEditProps extends EditProps<Employee, EmployeeProof> {
  passenger: Employee;
}
