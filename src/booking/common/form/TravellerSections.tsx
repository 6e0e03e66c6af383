/*
 * Draws the two lists of travellers in a booking form and leads from their rows to the pages where
 * people are edited or picked. Rows carry only a code, so a press looks up the record behind it
 * before an editor opens. Nothing is kept here: each change goes through form.edit or the form's
 * own update methods, and the observers draw again from the form. Sections call their hooks before
 * they may return null.
 */
import { observer } from 'mobx-react-lite';
import { locale } from '@/i18n/locale';
import { useOpen, usePage } from '@/navigation';
import type { BookingForm } from '../order/BookingForm';
import { TravellerRows, type ShownTraveller } from '../show/TravellerRows';
import { certificateToEdit, type CertificateRecord } from '../travellers/certificates';
import type { Employee, Passenger } from '../travellers/travellers';
import { travellerRow, type TravellerRules } from './travellerRules';

interface Props {
  form: BookingForm;
  rules?: TravellerRules;
  /**
   * Goes to the rows, and also hides the passenger section when it is empty, as nobody could be
   * added there.
   */
  readOnly?: boolean;
  /** Trains have room for a few. */
  choice?: { maxQty?: number; productType?: number };
}

/** Who travels for the company, and whoever else comes along. */
export const TravellerSections = (props: Props) => (
  <>
    <EmployeeSection {...props} />
    <PassengerSection {...props} />
  </>
);

/** What both editors are told of an order, and of what it has of somebody. */
const editorProps = <Certificate extends CertificateRecord>(
  form: BookingForm,
  traveller: (Employee | Passenger) & { defaultCertificate?: Certificate },
  { lastDay }: TravellerRules,
) => ({
  selectedCertificate: certificateToEdit(traveller.defaultCertificate, form.proofTypes),
  ProductCategoryID: form.ProductCategoryID,
  lastDay,
  refresh: form.updateTraveller,
  // Bound to the traveller as he was when the row was drawn; the editor calls it without having to
  // know him.
  renew: () => form.renewTraveller(traveller),
});

/** The records behind the rows, of which each knows his code. Editors need to know what is allowed. */
function openerFor<Record extends { PersonCode: string }>(
  { proofTypes, lists }: BookingForm,
  records: readonly Record[],
  open: (record: Record) => void,
) {
  return ({ code }: ShownTraveller) => {
    // The search covers the records of the render that made this handler. A code that is not among
    // them opens nothing.
    const record = records.find(({ PersonCode }) => PersonCode === code);
    // Without proofTypes an editor couldn't tell which certificates are allowed, so a press asks
    // for failed lists again, and does nothing while they are still loading.
    if (proofTypes && record) open(record);
    else if (lists.failure) void lists.reload();
  };
}

/**
 * Gives a new array and leaves the form's own untouched. Every record with that code goes, so
 * codes have to be unique within a list.
 */
const without = <Record extends { PersonCode: string }>(
  records: readonly Record[],
  { code }: ShownTraveller,
) => records.filter(({ PersonCode }) => PersonCode !== code);

const EmployeeSection = observer(({ form, rules = {}, readOnly }: Props) => {
  const open = useOpen(usePage()!.navigator);
  const { employeeList } = form;
  // Employees can't be added here, so an empty section would have nothing to offer.
  if (!employeeList.length) return null;
  return (
    <TravellerRows
      title={locale.booking_selected_travel_staff}
      travellers={employeeList.map((one) => travellerRow(form, one, rules))}
      readOnly={readOnly}
      onOpen={openerFor(form, employeeList, (passenger) =>
        open('EmployeeTravellerEditPage', {
          passenger,
          ...editorProps(form, passenger, rules),
        }),
      )}
      // The last one stays: his company travels.
      onRemove={
        employeeList.length > 1
          ? (one) => form.edit({ employeeList: without(employeeList, one) })
          : undefined
      }
    />
  );
});

/**
 * Unlike the employees, these may all be removed, and the section stays while it can be edited,
 * because it holds the button for adding. A trip without lastDay passes an empty departureDates
 * on, one with it a list of that single day.
 */
const PassengerSection = observer(({ form, rules = {}, readOnly, choice }: Props) => {
  const open = useOpen(usePage()!.navigator);
  const { passengers, employeeList, ProductCategoryID, param } = form;
  if (readOnly && !passengers.length) return null;
  // Takes the whole list, not just the newcomers: removal hands over all who remain, and the
  // picking page, which is given the present passengers, has to return those who stay as well.
  const change = (travelling: readonly Passenger[]) => form.edit({ passengers: travelling });
  return (
    <TravellerRows
      title={
        employeeList.length
          ? locale.booking_non_employee_passengers
          : locale.booking_passenger_information
      }
      travellers={passengers.map((one) => travellerRow(form, one, rules))}
      readOnly={readOnly}
      addText={locale.booking_new_passenger}
      onAdd={() =>
        open('PassengerListPage', {
          ...choice,
          passengers,
          employeeList,
          ProductCategoryID,
          param: {
            ticketType: param.ticketType,
            departureDates: rules.lastDay ? [rules.lastDay] : [],
          },
          addPassengers: change,
        })
      }
      onOpen={openerFor(form, passengers, (passenger) =>
        open('PassengerEditPage', {
          passenger,
          ...editorProps(form, passenger, rules),
        }),
      )}
      onRemove={(one) => change(without(passengers, one))}
    />
  );
});
