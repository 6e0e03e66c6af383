/*
 * Tests how a form copes when lists that fill it in are refused, silent or late, against the demo
 * agency. Two kinds are told apart: lists that merely save typing, whose loss stops nobody, and
 * the certificate types, without which the form isn't ready. The last group is about renewing a
 * traveller whose record is saved elsewhere meanwhile. Faults are set by method name just before
 * the step they should hit.
 */
import type { BookingUser } from '@/net/bookingUser';
import type { TravellerAccount } from '@/net/records';
import { PassengerInfo } from '@/net/services/PassengerInfo';
import { session } from '@/net/session';
import { inTurnFor } from '@/platform/inTurn';
import { settings } from '@/settings';
import { agencyFor } from '../../../../agency/testing';
import { PaymentMethod, Product } from '../codes';
import type { BusinessPreset } from '../search/request';
import { BookingForm } from './BookingForm';
import { CUSTOM_REASON } from './BusinessTerms';
import { passengers } from './testing';

const agency = agencyFor(settings);

/**
 * Only the product has to be supplied to make the form usable by itself.
 */
class Form extends BookingForm {
  protected override readonly category = Product.domesticFlight;
}

const rights = ['Payment_Balance'].map((SysKey) => ({ SysKey }));
/**
 * The cast hides that most of a user is absent: code under test that reads another field gets
 * undefined here.
 */
const booker = {
  Account: '500001',
  CorpCode: 'C5001',
  Permission: { DataAccessPermissions: rights },
} as BookingUser;

/**
 * A business trip that breaks a travel rule, so that both kinds of reasons are in play. The preset
 * adds what a test wants known beforehand.
 */
const onBusiness = (preset?: BusinessPreset) =>
  new Form({
    user: booker,
    param: { isPrivate: false, ticketType: 0 },
    breach: '超过 8 折',
    deliveryType: 1,
    preset,
  });

/**
 * Looks every 10 ms and has no limit of its own: a condition that never holds ends with the
 * timeout of the test.
 */
const until = async (holds: () => boolean) => {
  while (!holds()) await new Promise((resolve) => setTimeout(resolve, 10));
};

/**
 * These names serve twice, as the methods that get a fault and as the keys by which filledIn
 * reports.
 */
const TRAVEL = 'Biz3.SysTravelReasonGetList';
const POLICY = 'Biz3.SysPolicyReasonGetList';
const COSTS = 'Biz3.CostGetList';
const ACCOUNTS = 'Payment.LedgerAccountCashGet';
const ADDRESSES = 'CRM.DeliveryAddressGet';

/** What the form has filled in by itself, and what each of the lists brings. */
const filledIn = ({ business, defaultDeliveryAddress }: Form) => ({
  [TRAVEL]: business.info.TravelPurpose === '拜访客户',
  [POLICY]: !!business.info.ContrReason,
  [COSTS]: business.info.CostCenterInfo === '市场推广',
  [ACCOUNTS]: business.depositAmount !== undefined,
  [ADDRESSES]: !!defaultDeliveryAddress,
});
/**
 * Keys stand in the same order as in filledIn, because the two are compared as JSON text.
 */
const ALL = { [TRAVEL]: true, [POLICY]: true, [COSTS]: true, [ACCOUNTS]: true, [ADDRESSES]: true };

// Runs once for each list: that one is refused a single time, and all the others must still fill
// in their part.
test.each(Object.keys(ALL))('%s stops nobody, and is asked once more later', async (method) => {
  // The cost centre is given by its ID alone; its name can only come from the list, which is how
  // filledIn notices that COSTS was answered.
  const form = onBusiness({ costCenterID: 101 });
  await agency.control.fault(method, { kind: 'refuse', Msg: '该企业未开通', times: 1 });
  const stop = form.start();
  // Overwriting a key keeps its place. For COSTS this gives true, true, false, true, true, in the
  // order of ALL.
  const rest = { ...ALL, [method]: false };
  await until(() => JSON.stringify(filledIn(form)) === JSON.stringify(rest));
  // Filling in ends although one list was refused; a press on the form's button would otherwise
  // wait for it.
  await until(() => !form.business.isFillingIn);
  // The refusal doesn't reach lists.failure, which is kept for what the form can't do without.
  expect([form.lists.status, form.lists.failure]).toEqual(['ready', undefined]);
  const { travelReasonList, policyReasonList } = form.business;
  // A reason of one's own closes both lists, even the one whose request was refused.
  for (const reasons of [travelReasonList, policyReasonList])
    expect(reasons.at(-1)).toEqual({ value: CUSTOM_REASON, label: '自定义' });

  // The fault was good for one request, so this time the missing part is filled in as well.
  await form.lists.reload();
  await until(() => JSON.stringify(filledIn(form)) === JSON.stringify(ALL));
  stop();
});

// Silence differs from a refusal: the requests neither succeed nor fail, so the form is ready
// while it is still filling in.
test('a silent list holds up nobody who has a reason of his own', async () => {
  for (const method of [TRAVEL, POLICY, ACCOUNTS, ADDRESSES])
    await agency.control.fault(method, { kind: 'silence' });
  const form = onBusiness();
  const stop = form.start();
  await until(() => form.lists.status === 'ready');
  expect(form.business.isFillingIn).toBe(true);
  // There is something to choose although no reasons have arrived, and the same entry does for
  // both questions.
  const [own] = form.business.travelReasonList;
  form.business.chooseTravelPurpose(own!);
  form.business.chooseContrReason(own!);
  // With both reasons given there is nothing left to wait for, even though the lists are still
  // silent.
  expect(form.business.isFillingIn).toBe(false);
  stop();
});

// The counterpart of the tests above: this refusal becomes the failure of the lists, in the
// agency's own words, and a second reload clears it.
test('without the certificates nobody goes on', async () => {
  const form = onBusiness();
  const Msg = '证件类型维护中';
  await agency.control.fault('CRM.ProofTypeGet', { kind: 'refuse', Msg, times: 1 });
  await form.lists.reload();
  expect(form.lists.failure).toBe(Msg);
  await form.lists.reload();
  expect(form.lists.status).toBe('ready');
});

test('the reason of an application is known without any list', async () => {
  const { business } = onBusiness({ reason: '供应商年会' });
  // Without `times` the fault stays, so the reason can't have come from the list.
  await agency.control.fault(TRAVEL, { kind: 'refuse' });
  await business.load();
  // The text of the preset is entered as a reason that somebody wrote himself, under the ID for
  // those.
  expect(business.info).toMatchObject({
    TravelPurposeID: CUSTOM_REASON,
    TravelPurpose: '供应商年会',
  });
});

test('who pays from a deposit that nobody can read learns why; all others order', async () => {
  const { business } = onBusiness();
  const Msg = '该企业未开通现金账户';
  await agency.control.fault(ACCOUNTS, { kind: 'refuse', Msg });
  // Makes sure of the starting point: the deposit matters only to those who pay from it.
  expect(business.info.PaymentMethodID).toBe(PaymentMethod.cashAccount);
  // An unreadable deposit must not pass for one that is too small, so the refusal is thrown
  // instead of giving false.
  await expect(business.coversDeposit(100)).rejects.toThrow(Msg);
  business.edit({ PaymentMethodID: PaymentMethod.personal });
  // The same form and the same lasting fault: only the way of paying has changed.
  expect(await business.coversDeposit(100)).toBe(true);
});

describe('an editor that was left while it saved', () => {
  const asBooker = () =>
    session.keep('traveller', { UserCode: booker.Account } as TravellerAccount);

  // Gives a form with one passenger who travels on his passport, and a way to change its number
  // behind the form's back.
  async function withTraveller() {
    asBooker();
    const form = onBusiness();
    await form.lists.reload();
    const [one] = await passengers('韩伟');
    const passport = one!.Credentials.find(({ ProofType }) => ProofType === 'PP')!;
    // The form holds a copy of the record with the chosen certificate, so a save at the agency
    // doesn't change it until the traveller is renewed.
    form.edit({ passengers: [{ ...one!, defaultCertificate: passport }] });
    // Saves in the turn kept for this person. Only the passport gets the new number and the rest
    // go back unchanged, so a mix-up of certificates would show.
    const save = (Number: string) =>
      inTurnFor(one!.PersonCode, () =>
        PassengerInfo.updatePassenger({
          PassengerCode: one!.PersonCode,
          Name: one!.FullName,
          Credentials: one!.Credentials.map((held) =>
            held.ProofType === 'PP' ? { ...held, Number } : held,
          ),
        }),
      );
    // Looks the passenger up at each call, as a renewal may put another record in his place.
    const number = () => form.passengers[0]!.defaultCertificate?.Number;
    return { form, save, number };
  }

  test('its order has the new number of the passport that was chosen, not of another certificate', async () => {
    const { form, save, number } = await withTraveller();
    // The delay keeps the save under way while the renewal is asked for, which is the case to be
    // tested.
    await agency.control.fault('CRM.MobilePassengerUpdate', { delay: 100, times: 1 });
    // Awaited only further down: the renewal has to start before this is done.
    const saved = save('E555');
    form.renewTraveller(form.passengers[0]!);
    expect(form.renewal.isUnderWay).toBe(true);
    await saved;
    await until(() => !form.renewal.isUnderWay);
    expect(number()).toBe('E555');
  });

  test('its order goes no further until somebody can tell the number', async () => {
    const { form, save, number } = await withTraveller();
    await save('E666');
    // Both failures are used up by the time the first run has thrown, so the next one gets its
    // answer.
    await agency.control.fault('CRM.MobilePassengerGet', { kind: 'status500', times: 2 });
    form.renewTraveller(form.passengers[0]!);
    await expect(form.renewal.run()).rejects.toThrow();
    // A failed renewal stays open. That is what makes the next press in useFormCheck run it again
    // instead of going on with the old number.
    expect(form.renewal.isUnderWay).toBe(true);
    await form.renewal.run();
    expect(number()).toBe('E666');
  });
});
