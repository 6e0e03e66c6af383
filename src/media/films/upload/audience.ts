import type { FilmAccess } from '../records';

/** Whom the server lets watch a public film. */
enum Owner {
  staff = 6,
  companies = 7,
  agencies = 8,
}

/** Who may watch. */
export interface Audience {
  /** Else only the adviser himself. */
  isPublic: boolean;
  /** The groups that are ticked; none opens the film to everybody. */
  groups: readonly AudienceGroup[];
  /** The user codes of the colleagues whom "内部员工" stands for. */
  internalStaff: readonly string[];
}

export const openObject = ['内部员工', '企业客户', '同行客户'] as const;
export type AudienceGroup = (typeof openObject)[number];

const owners: Record<AudienceGroup, Owner> = {
  内部员工: Owner.staff,
  企业客户: Owner.companies,
  同行客户: Owner.agencies,
};

/** As a film was published. */
export function audienceOf(isPublic = true, access: readonly FilmAccess[] = []): Audience {
  if (!isPublic) return { isPublic, groups: [], internalStaff: [] };
  return {
    isPublic,
    groups: openObject.filter((group) =>
      access.some(({ AccessOwnerTypeID }) => AccessOwnerTypeID === owners[group]),
    ),
    internalStaff: access.flatMap(({ AccessOwnerTypeID, AccessOwnerCode }) =>
      AccessOwnerTypeID === Owner.staff && AccessOwnerCode ? AccessOwnerCode : [],
    ),
  };
}

/** Without anybody chosen, the film would be open to all. */
export const lacksStaff = ({ isPublic, groups, internalStaff }: Audience) =>
  isPublic && groups.includes('内部员工') && !internalStaff.length;

/** The server takes one kind of entry: the first group that is ticked counts. */
export function accessOf(audience: Audience, UserCode?: string): FilmAccess[] {
  const { isPublic, groups, internalStaff } = audience;
  const staff = (AccessOwnerCode?: string) => ({ AccessOwnerTypeID: Owner.staff, AccessOwnerCode });
  if (!isPublic) return [staff(UserCode)];
  const first = openObject.find((group) => groups.includes(group));
  if (!first) return [];
  return first === '内部员工' ? internalStaff.map(staff) : [{ AccessOwnerTypeID: owners[first] }];
}
