import { actionBound, computed, makeObservable, observableRef } from 'mobx';
import { certificateWith, readCertificate } from '@/booking/common/travellers/certificateForm';
import {
  isOptional,
  newestOf,
  numberOf,
  typeOf,
  usualType,
  withCertificate,
  type CertificateRecord,
} from '@/booking/common/travellers/certificates';
import type { ProofType } from '@/net/services/CertificateInfo';
import type { EditProps } from './props';
import { changesOf, tells, type TravellerForm, type TravellerShape } from './TravellerForm';

/** How the server has him now, and on which certificate he travels. */
interface Saved<Person, Certificate> {
  person: Person;
  certificate: Certificate;
}

type Given<Certificate extends CertificateRecord> = Pick<
  EditProps<unknown, Certificate>,
  'selectedCertificate' | 'ProductCategoryID'
>;

/** What a form holds of a traveller and one of his certificates. Each kind of traveller has its own `save`. */
export abstract class TravellerEditStore<Person, Certificate extends CertificateRecord> {
  form: TravellerForm;
  /** As his record has it, or as the form left it when another type was chosen. */
  private certificate: Certificate;
  private certificates: readonly Certificate[];

  constructor(
    private readonly shape: TravellerShape<Person, Certificate>,
    protected readonly person: Person,
    { selectedCertificate, ProductCategoryID }: Given<Certificate>,
  ) {
    const certificate = selectedCertificate ?? shape.blank(usualType(ProductCategoryID));
    this.certificates = shape.certificatesOf(person);
    this.certificate = ofType(this.certificates, typeOf(certificate)) ?? certificate;
    this.form = { ...shape.read(person), ...readCertificate(this.certificate) };
    makeObservable<this, 'certificate' | 'certificates'>(this, {
      form: observableRef,
      certificate: observableRef,
      certificates: observableRef,
      selectedCertificate: computed,
      edit: actionBound,
      chooseType: actionBound,
    });
  }

  /** Has the server keep what the form says, and fails unless it does. */
  abstract save(): Promise<Saved<Person, Certificate>>;

  get selectedCertificate(): Certificate {
    return certificateWith(this.certificate, this.form);
  }

  edit(change: TravellerForm) {
    this.form = { ...this.form, ...change };
  }

  /** Another certificate comes into the form. Whoever comes back to the former finds it as he left it. */
  chooseType(type: ProofType) {
    this.certificates = withCertificate(this.certificates, this.selectedCertificate);
    this.certificate = ofType(this.certificates, type.TypeCode) ?? this.shape.blank(type);
    this.edit(readCertificate(this.certificate));
  }

  /** The number of his certificate of that type. */
  numberOf(type: string) {
    const one = ofType(withCertificate(this.certificates, this.selectedCertificate), type);
    return one && numberOf(one);
  }

  /**
   * What the form says otherwise than his record, ready for any newer one: what others have changed in
   * that meanwhile stays.
   */
  protected takeChanges(before = this.person) {
    const { shape, form, selectedCertificate: certificate } = this;
    const held = (person: Person) => ofType(shape.certificatesOf(person), typeOf(certificate));
    const formOf = (person: Person): TravellerForm => {
      const one = held(person);
      return { ...shape.read(person), ...(one && readCertificate(one)) };
    };
    const changes = changesOf(formOf(before), form);
    const others = this.changesOfOthers(before);
    return {
      /** He travels on it as the server has it now. */
      savedAs: (person: Person) => ({
        person,
        certificate: newestOf(certificate, shape.certificatesOf(person)),
      }),
      areIn: (person: Person) =>
        tells(formOf(person), changes) &&
        shape.certificatesOf(person).every((one) => tells(readCertificate(one), others(one))),
      addTo: (person: Person) => {
        const changed = { ...formOf(person), ...changes };
        const papers = certificateWith(held(person) ?? certificate, changed);
        const all = withCertificate(shape.certificatesOf(person), papers);
        return shape.withCertificates(
          shape.write(person, changed),
          all.map((one) => certificateWith(one, { ...readCertificate(one), ...others(one) })),
        );
      },
    };
  }

  /**
   * What was changed in certificates that he holds before another one came into the form. Half a number
   * is none: what the form would not take is left out.
   */
  private changesOfOthers(before: Person) {
    const { shape, certificates, selectedCertificate } = this;
    const changes = new Map<string, TravellerForm>();
    for (const one of shape.certificatesOf(before)) {
      const type = typeOf(one);
      const left = type !== typeOf(selectedCertificate) && ofType(certificates, type);
      if (!left) continue;
      const form = readCertificate(left);
      const number = form.No?.trim() ?? '';
      if (number && shape.isNumber(number, type) && (isOptional(type) || form.ExpiryDate))
        changes.set(type, changesOf(readCertificate(one), form));
    }
    return (one: Certificate) => changes.get(typeOf(one)) ?? {};
  }
}

/** What the rows need of it, whichever kind of traveller it is about. */
export type EditedTraveller = Pick<
  TravellerEditStore<unknown, CertificateRecord>,
  'form' | 'edit' | 'selectedCertificate' | 'chooseType' | 'numberOf'
>;

const ofType = <Certificate extends CertificateRecord>(
  certificates: readonly Certificate[],
  type: string,
) => certificates.find((one) => typeOf(one) === type);
