import { withTypeNames } from '@/booking/common/travellers/certificates';
import { answerOf } from '@/net/answers';
import { bookingUser } from '@/net/bookingUser';
import { CertificateInfo } from '@/net/services/CertificateInfo';
import { PassengerInfo } from '@/net/services/PassengerInfo';

/** All types of certificates, or those with which a product can be booked. */
async function fetchTypes(signal: AbortSignal, ProductCategoryID?: number) {
  const request = ProductCategoryID ? { ProductCategoryID } : undefined;
  const { Result } = await answerOf(() => CertificateInfo.getList(request, signal));
  return Result.ProofTypes;
}

/** The travellers of whoever books. An adviser's are the customers whose certificates he has stored. */
async function fetchPassengers(signal: AbortSignal) {
  const AccountCode = bookingUser()?.Account;
  if (!AccountCode) throw new Error('Nobody is signed in');
  const { Result } = await answerOf(() => PassengerInfo.getList({ AccountCode }, signal));
  return Result.Passengers;
}

/** The travellers, and the types of certificates that are good for the product. */
export async function fetchTravellers(signal: AbortSignal, ProductCategoryID?: number) {
  const types = fetchTypes(signal);
  const [all, allowed, passengers] = await Promise.all([
    types,
    ProductCategoryID ? fetchTypes(signal, ProductCategoryID) : types,
    fetchPassengers(signal),
  ]);
  const named = passengers.map((one) => ({
    ...one,
    Credentials: withTypeNames(one.Credentials, all),
  }));
  return { passengers: named, allowed };
}
