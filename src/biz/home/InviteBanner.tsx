/*
 * Shows a banner that is one button as a whole, with the invitation and its hint written over a
 * picture. Where it leads is up to the parent, through onPress.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { Press } from '@/components/Press';
import { SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Picture } from '@/platform/Picture';
import { Text } from '@/platform/Text';

/** The way to the invitation. */
export const InviteBanner = observer(({ onPress }: { onPress: () => void }) => (
  <Press style={styles.banner} onPress={onPress}>
    <Picture
      own={require('./images/invitationentry.jpg') as ImageSourcePropType}
      style={styles.picture}
    />
    <Text style={styles.invite}>{locale.home_invite}</Text>
    <Text style={styles.inviteHint}>{locale.home_invite_hint}</Text>
  </Press>
));

/**
 * The height follows from the width: 345 wide gives 110, and 690 gives 220. The picture fills that
 * box, and overflow cuts it off at the round corners.
 */
const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  banner: {
    margin: SPACE.m,
    marginTop: SPACE.s,
    aspectRatio: 345 / 110,
    paddingLeft: SPACE.m,
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
  },
  invite: { ...TEXT.title, color: '#8a3a12' },
  inviteHint: { ...TEXT.note, width: '58%', color: '#8a3a12' },
});
