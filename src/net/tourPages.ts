import { settings } from '../settings';
import { AccountInfo } from './AccountInfo';
import { joinAddress } from './address';
import { ServingClient, type Refusal } from './ServingClient';

/** Who asks to see pages of the tour website; the server reads the fields in this order. */
export interface AccessTokenUser {
  UserCode?: string;
  StaffCode?: string;
  /** The kind of organisation. */
  RoleType?: string;
  CompanyCode?: string;
  CompanyName?: string;
  IsVirtual: false;
}

/** Answers nothing when there is no token to be had; fails when nobody of the staff is signed in. */
export async function createAccessToken() {
  const staff = await AccountInfo.getAsyncStaffInfo();
  const { OrganizaType } = await AccountInfo.getAsyncUserInfo();
  const User: AccessTokenUser = {
    UserCode: staff.UserCode,
    StaffCode: staff.StaffCode,
    RoleType: OrganizaType,
    CompanyCode: staff.CompanyCode,
    CompanyName: staff.CompanyName,
    IsVirtual: false,
  };
  type Reply = Refusal & { AccessToken?: string };
  const reply = await ServingClient.execute<Reply>('CRM.CreateAccessToken', { User });
  return reply?.AccessToken || undefined;
}

const TICKET = '/ticket/mobile/detail';

/** A page of the tour website for whoever holds the token. The site wants the path as it is. */
export const tourPage = (token: string, path: string) =>
  joinAddress(settings.tourUrl, `redirect?token=${token}&redirect_uri=${path}`);

export const ticketPage = (token: string, id: string) => tourPage(token, `${TICKET}?id=${id}`);

/**
 * The ticket that a link leads to; nothing for any other page. Links come from outside: nothing in
 * them may lead the token elsewhere.
 */
export function ticketIdOf(link: string): string | undefined {
  try {
    const { origin, pathname, searchParams } = new URL(link);
    const page = new URL(joinAddress(settings.tourUrl, TICKET));
    const id = searchParams.get('id') ?? '';
    const isTicket = origin === page.origin && pathname === page.pathname && /^[\w-]+$/.test(id);
    return isTicket ? id : undefined;
  } catch {
    return undefined;
  }
}
