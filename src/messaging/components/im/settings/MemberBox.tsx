/*
 * Draws the row of faces at the top of a chat's settings, for a chat between two and for a group.
 * Both boxes build on the same face and sign parts and hand every press to their caller: `onOpen`
 * gets a person's number, `onSelect` the kind of contact list wanted. Sizes follow from the
 * window's width, so that a full row ends exactly at its edge. The group's box is a MobX observer
 * and redraws when observable fields it reads change.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { startWindow } from '@/platform/window';
import { Text } from '@/platform/Text';
import { nrOf, type IMGroup, type IMGroupMember, type IMNr } from '@/messaging/core/records';
import { ImKitListItem } from '../..';
import { ACCENT } from '../../colors';
import { Avatar } from '../Avatar';

/**
 * Places in one row. For the owner two of them go to the signs, which leaves four faces.
 */
const SHOWN_MEMBERS = 6;
/**
 * Used between faces and as padding at both ends, so six faces need seven gaps. In a window 390
 * wide a side is (390 - 10 - 60) / 6 = 53.3, and 6 × 53.3 + 7 × 10 gives 390 again.
 */
const GAP = 10;
/** As many faces fill the window. */
const SIDE = (startWindow.width - GAP - SHOWN_MEMBERS * GAP) / SHOWN_MEMBERS;

/**
 * The row with the member count asks for 'view', the signs for 'add' and 'remove'. In a chat
 * between two only 'add' occurs.
 */
export type SelectContacts = (action: 'view' | 'add' | 'remove') => void;

interface FaceProps {
  user: IMGroupMember;
  isOwner?: boolean;
  onOpen: (nr: IMNr) => void;
}

/**
 * A person without a name is announced by number. The owner's badge lies over the upper edge of
 * the picture and takes no room in the row.
 */
const Face = ({ user, isOwner, onOpen }: FaceProps) => (
  <Press aria-label={user.Name || nrOf(user.IMNr)} onPress={() => onOpen(user.IMNr)}>
    <Avatar imgSize={SIDE} faceUrlPath={user.FaceUrlPath} />
    {isOwner && (
      <View style={styles.ownerPlace}>
        <Text style={styles.owner}>群主</Text>
      </View>
    )}
  </Press>
);

interface SignProps {
  label: string;
  /** A minus in place of a plus. */
  isMinus?: boolean;
  onPress: () => void;
}

/**
 * Both strokes are placed absolutely and centred on the same spot; the second, turned by 90
 * degrees, makes the plus.
 */
const Sign = ({ label, isMinus, onPress }: SignProps) => (
  <Press aria-label={label} style={styles.sign} onPress={onPress}>
    <View style={styles.stroke} />
    {!isMinus && <View style={[styles.stroke, styles.upright]} />}
  </Press>
);

interface PersonProps {
  user: IMGroupMember;
  onOpen: (nr: IMNr) => void;
  onSelect: SelectContacts;
}

/** The other side of a chat between two, and the way to a chat of more. */
export const PersonBox = ({ user, onOpen, onSelect }: PersonProps) => (
  <View style={[styles.box, styles.faces]}>
    <Face user={user} onOpen={onOpen} />
    <View style={styles.signs}>
      <Sign label="发起群聊" onPress={() => onSelect('add')} />
    </View>
  </View>
);

interface MembersProps {
  group: Partial<IMGroup>;
  /** Whether the user may change who is in the group. */
  isOwner: boolean;
  onOpen: (nr: IMNr) => void;
  onSelect: SelectContacts;
}

/** Who is in a group. For its owner the ways to change that take the places of the last faces. */
export const MemberBox = observer(({ group, isOwner, onOpen, onSelect }: MembersProps) => {
  // `Members` must be unpacked before `MemberCount`, whose default is the length of that list. A
  // count that is given wins, even where the list holds fewer people.
  const { Members = [], MemberCount = Members.length, Owner } = group;
  return (
    <View style={styles.box}>
      <ImKitListItem
        title="群成员"
        extraText={`${MemberCount}人`}
        arrow="right"
        onClick={() => onSelect('view')}
      />
      <View style={styles.faces}>
        {Members.slice(0, SHOWN_MEMBERS - (isOwner ? 2 : 0)).map((member) => (
          <Face
            key={nrOf(member.IMNr)}
            user={member}
            isOwner={nrOf(member.IMNr) === nrOf(Owner)}
            onOpen={onOpen}
          />
        ))}
        {isOwner && (
          <View style={styles.signs}>
            <Sign label="添加成员" onPress={() => onSelect('add')} />
            <Sign label="删除成员" isMinus onPress={() => onSelect('remove')} />
          </View>
        )}
      </View>
    </View>
  );
});

/**
 * `signs` lies over the right end of the row on white. Its two circles, the gap between them and
 * its padding take up the last two places, which is why the owner's faces stop at four.
 * `minHeight` keeps the row open when there are no faces.
 */
const styles = StyleSheet.create({
  box: { marginBottom: 10, backgroundColor: '#fff' },
  faces: { flexDirection: 'row', gap: GAP, minHeight: SIDE + 2 * GAP, padding: GAP },
  ownerPlace: { position: 'absolute', top: -7, left: 0, right: 0, alignItems: 'center' },
  owner: {
    paddingHorizontal: 6,
    borderRadius: 8,
    fontSize: 10,
    lineHeight: 16,
    color: '#fff',
    backgroundColor: ACCENT,
    overflow: 'hidden',
  },
  signs: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: GAP,
    paddingRight: GAP,
    backgroundColor: '#fff',
  },
  sign: {
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#bbb',
    borderRadius: SIDE / 2,
  },
  stroke: { position: 'absolute', width: 20, height: 2, borderRadius: 1, backgroundColor: '#999' },
  upright: { transform: [{ rotate: '90deg' }] },
});
