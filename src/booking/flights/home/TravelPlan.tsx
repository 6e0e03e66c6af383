/*
 * Draws one planned trip as a row: the adviser's face, name and chat button above, the cover
 * picture with title and route below. Presses on face, name and content hand a website path to
 * onOpen, so the parent decides how such a page opens. The chat goes another way, through
 * openSignedIn with the page that usePage gives. What the row shows comes ready from the plan;
 * just the cover's address and the number of nights are worked out here.
 */
import { StyleSheet, View } from 'react-native';
import { openSignedIn } from '@/booking/common/order/openSignedIn';
import { AvatarImage } from '@/components/AvatarImage';
import { GradientButton } from '@/components/bars';
import { Photo } from '@/components/Photo';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { screen, usePage } from '@/navigation';
import { joinAddress } from '@/net/address';
import { bookingUser } from '@/net/bookingUser';
import { Text } from '@/platform/Text';
import { settings } from '@/settings';
import { planPath } from './paths';
import type { Plan } from './requests';

const FACE = 40;
/** White words can be read on both. */
const REDS = ['#d43a3a', '#c01b22'] as const;

/**
 * Shared by the row and its author bar. onOpen gets a path without a host or a leading slash, such
 * as travelPlan/planDetail/ and the id.
 */
interface Props {
  plan: Plan;
  onOpen: (path: string) => void;
}

/** A trip that an adviser has planned, and the way to him. */
export const TravelPlan = ({ plan, onOpen }: Props) => (
  <View style={styles.plan}>
    <Author plan={plan} onOpen={onOpen} />
    <Press style={styles.content} onPress={() => onOpen(planPath(plan.ID))}>
      <Cover plan={plan} />
      <Text numberOfLines={1} style={styles.title}>
        {plan.Title}
      </Text>
      <Text numberOfLines={1} style={TEXT.note}>
        {plan.Routes}
      </Text>
    </Press>
  </View>
);

/**
 * The face leads to the adviser's home page, but his name leads to the plan, as the content below
 * does.
 */
const Author = ({ plan, onOpen }: Props) => {
  const { UserCode, UserPath, PersonName, IMNr } = plan;
  const page = usePage();
  // Does nothing without a page or a chat number; the number becomes the peer of the conversation.
  const consult = () =>
    page &&
    IMNr &&
    openSignedIn(page, {
      component: screen('ChatScreen'),
      passProps: { conversationType: 'C2C', peer: IMNr },
    });
  // Nobody writes to himself.
  const mayWrite = IMNr && bookingUser()?.Account !== UserCode;
  // A guest has no Account, which differs from the adviser's code, so he sees the button too, and
  // openSignedIn deals with him when he presses it.
  return (
    <View style={styles.author}>
      <Press
        aria-label={`${PersonName}的主页`}
        onPress={() => onOpen(`homepage/adviserHome/${UserCode}`)}
      >
        <AvatarImage pathType={1} imagePath={UserPath} imgWidth={FACE} imgHeight={FACE} />
      </Press>
      <Press style={styles.names} onPress={() => onOpen(planPath(plan.ID))}>
        <Text numberOfLines={1} style={TEXT.heading}>
          {PersonName}
        </Text>
        <Text numberOfLines={1} style={TEXT.caption}>
          Velunor®国际旅行顾问
        </Text>
      </Press>
      {mayWrite && (
        <GradientButton colors={REDS} style={styles.consult} onPress={consult}>
          <Text style={styles.consultText}>咨询定制</Text>
        </GradientButton>
      )}
    </View>
  );
};

/**
 * The suffix goes on after the joining, so that it stays at the very end: a.jpg becomes a path
 * under Dest that ends in a.jpg!/fw/650. Without a picture, or with an empty name, the logo stands
 * in, and it gets no suffix.
 */
const coverOf = ({ CoverImagePath }: Plan) =>
  CoverImagePath
    ? `${joinAddress(joinAddress(settings.destinationPictureUrl, 'Dest'), CoverImagePath)}!/fw/650`
    : settings.logoPictureUrl;

/**
 * Nights are one fewer than days: 4 days show as 4天3晚. Where Days is undefined the count is left
 * out, and the double negation keeps a 0 from being drawn as a bare number outside of Text.
 */
const Cover = ({ plan }: { plan: Plan }) => (
  <View>
    <Photo uri={coverOf(plan)} ratio={1200 / 500} style={styles.cover} />
    <View style={styles.over}>
      {!!plan.Days && (
        <Text style={styles.small}>
          <Text style={styles.large}>{plan.Days}</Text>天
          <Text style={styles.large}>{plan.Days - 1}</Text>晚
        </Text>
      )}
      <Text numberOfLines={1} style={[styles.small, styles.tags]}>
        {plan.Tags}
      </Text>
    </View>
  </View>
);

/**
 * The lower corners of the dark strip repeat the cover's radius of 6, because the View around both
 * does not clip. The button's radius of 20 is half its height, which rounds its ends fully.
 */
const styles = StyleSheet.create({
  plan: {
    paddingVertical: SPACE.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.line,
  },
  author: { marginBottom: SPACE.s, flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  names: { flex: 1 },
  consult: {
    height: 40,
    paddingHorizontal: SPACE.m,
    justifyContent: 'center',
    borderRadius: 20,
  },
  consultText: { fontSize: 14, lineHeight: 20, color: '#fff' },
  content: { gap: 4 },
  cover: { borderRadius: 6 },
  // Pictures are of any colour.
  over: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingHorizontal: SPACE.s,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    borderBottomLeftRadius: 6,
    borderBottomRightRadius: 6,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  small: { fontSize: 13, lineHeight: 30, color: '#fff' },
  large: { fontSize: 22 },
  tags: { flex: 1, textAlign: 'right' },
  title: { ...TEXT.heading, fontWeight: 'bold' },
});
