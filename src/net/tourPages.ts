import { settings } from '@/settings';
import { AccountInfo } from './AccountInfo';
import { joinAddress } from './address';
import { serviceCall } from './facade';
import { loadStaffInfo } from './staffInfo';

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

export const askForToken = serviceCall<{ AccessToken?: string }, { User: AccessTokenUser }>(
  'CRM.CreateAccessToken',
);

/** The reply has no token when there is none to be had: without an employee record nobody asks. */
export async function createAccessToken() {
  const { UserCode, StaffCode, CompanyCode, CompanyName } = await loadStaffInfo();
  if (!UserCode) return {};
  const { OrganizaType: RoleType } = await AccountInfo.getAsyncUserInfo();
  const User = {
    UserCode,
    StaffCode,
    RoleType,
    CompanyCode,
    CompanyName,
    IsVirtual: false,
  } as const;
  return askForToken({ User });
}

const TICKET = '/ticket/mobile/detail';

/** A page of the tour website for whoever holds the token. The site wants the path as it is. */
export const tourPage = (token: string, path: string) =>
  joinAddress(settings.tourUrl, `redirect?token=${token}&redirect_uri=${path}`);

/** Others write these ids: nothing in them may lead the token elsewhere. */
export const isTicketId = (id: string) => /^[\w-]+$/.test(id);

export const ticketPath = (id: string) => `${TICKET}?id=${id}`;

/** The ticket that a link leads to; nothing for any other page. */
export function ticketIdOf(link: string): string | undefined {
  try {
    const { origin, pathname, searchParams } = new URL(link);
    const page = new URL(joinAddress(settings.tourUrl, TICKET));
    const id = searchParams.get('id') ?? '';
    const isTicket = origin === page.origin && pathname === page.pathname && isTicketId(id);
    return isTicket ? id : undefined;
  } catch {
    return undefined;
  }
}
