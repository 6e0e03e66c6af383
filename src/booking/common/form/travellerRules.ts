import { locale } from '@/i18n/locale';
import type { BookingForm } from '../order/BookingForm';
import {
  needSupplement,
  needSupplementCHNName,
  runsOutBefore,
  validateCertificate,
} from '../travellers/certificates';
import {
  shownTraveller,
  travellerOf,
  type Employee,
  type Passenger,
  type ShownTraveller,
  type Traveller,
} from '../travellers/travellers';

/** What a booking asks of those who travel, beside the certificates that its product allows. */
export interface TravellerRules {
  /** Of the trip: by then a certificate may have run out. */
  lastDay?: string;
  /** Whoever travels on an identity card needs the name that stands there. */
  chineseNames?: boolean;
  /** What everybody gets, behind his name: "二等座  成人票". */
  ticket?: string;
}

type Form = Pick<BookingForm, 'employeeList' | 'passengers' | 'proofTypes'>;

const lacksChineseName = ({ name, certificate }: Traveller, { chineseNames }: TravellerRules) =>
  !!chineseNames && needSupplementCHNName(name, certificate?.type);

/** What his row says. Before it is known what the product allows, nobody can tell what he lacks. */
export function travellerRow(
  { proofTypes, lists }: Pick<BookingForm, 'proofTypes' | 'lists'>,
  one: Employee | Passenger,
  rules: TravellerRules,
): ShownTraveller {
  const { latinName, ...traveller } = shownTraveller(one, proofTypes, rules.lastDay);
  const names = [latinName, rules.ticket].filter(Boolean).join('  ');
  const shown = { ...traveller, latinName: names };
  if (!proofTypes) {
    const certificate = lists.failure ? locale.passengers_loadAgain : locale.state_loading;
    return { ...shown, certificate, isWrong: !!lists.failure };
  }
  return lacksChineseName(travellerOf(one), rules)
    ? { ...shown, certificate: locale.booking_chineseName, isWrong: true }
    : shown;
}

/** Why nobody can be booked yet; nothing once all is there. */
export function travellerProblem(form: Form, rules: TravellerRules): string | undefined {
  const travellers = [...form.employeeList, ...form.passengers].map((one) => travellerOf(one));
  if (!travellers.length) return locale.booking_please_select_the_opportunity_person;
  const isUnfinished = ({ certificate, latinNames }: Traveller) =>
    !certificate || needSupplement(latinNames, certificate.type);
  const isUnfit = ({ certificate }: Traveller) =>
    !validateCertificate(certificate!.type, form.proofTypes) ||
    runsOutBefore(rules.lastDay, certificate!.endDate);

  if (travellers.some(isUnfinished))
    return locale.booking_please_improve_the_opportunity_information;
  if (travellers.some((one) => lacksChineseName(one, rules))) return locale.booking_chineseName;
  if (travellers.some(isUnfit)) return locale.booking_please_improve_the_opportunity_information;
  return undefined;
}
