/*
 * Lists the given advisers in a scroll area of fixed height, each turned from a staff record into
 * the adviser that AdviserCard takes; with none, just the line of text shows.
 */
import { ScrollView } from 'react-native';
import { AdviserCard } from '@/booking/common/order/AdviserCard';
import { ratedAdviser } from '@/booking/common/order/adviser';
import { SPACE, TEXT } from '@/components/theme';
import { telephoneOf } from '@/net/address';
import type { StaffContact } from '@/net/services/EmployeeInfo';
import { Text } from '@/platform/Text';

interface Props {
  /** The advisers who are online. */
  staffContacts?: readonly StaffContact[];
  /**
   * With flexGrow at 0 the area stays at this height, and a longer list scrolls.
   */
  height?: number;
}

/**
 * The rest of the record is spread first, so Name, WorkPhone and score win over fields of the same
 * name.
 */
const adviserOf = ({ StaffName, StaffWorkPhone, UserCommentScore, ...staff }: StaffContact) =>
  ratedAdviser({
    ...staff,
    Name: StaffName,
    // What is no number is never dialled.
    WorkPhone: telephoneOf(`tel:${StaffWorkPhone}`),
    score: UserCommentScore.ObjectAVGScore,
  });

/** Whom one can call instead of booking by oneself. */
export const TravelAdviserContacts = ({ staffContacts = [], height = 200 }: Props) => (
  <ScrollView style={{ height, flexGrow: 0 }}>
    <Text style={[TEXT.note, { marginTop: SPACE.s, paddingHorizontal: SPACE.m }]}>
      您可以直接联系我们的差旅顾问为您预订
    </Text>
    {staffContacts.map((staff) => (
      <AdviserCard key={staff.UserCode} adviser={adviserOf(staff)} />
    ))}
  </ScrollView>
);
