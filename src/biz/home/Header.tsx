/*
 * Draws the top of the home: a picture with the employee's avatar, company, name and department on
 * it, all of it one button. The header keeps OVERLAP free at its bottom, and the home pulls its
 * menu up over that strip by the same constant, so both move together when it changes. A missing
 * name or department drops out along with its separator.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { AvatarImage } from '@/components/AvatarImage';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import type { BizAccountRecord } from '@/net/records';
import { display } from '@/platform/display';
import { Picture } from '@/platform/Picture';
import { Text } from '@/platform/Text';

/** So far the menu reaches into the picture. */
export const OVERLAP = 36;

interface Props {
  employee: BizAccountRecord;
  onPress: () => void;
}

/** Whose home it is, on a picture that goes on below the bar. */
export const Header = observer(({ employee, onPress }: Props) => (
  <View style={styles.header}>
    <Picture
      fit="top"
      own={require('./images/home_user_info_bg.jpg') as ImageSourcePropType}
      style={styles.picture}
    />
    <Press aria-label={locale.myAccount} style={styles.person} onPress={onPress}>
      <AvatarImage
        pathType={1}
        imagePath={employee.MyInfo.UserImage}
        imgWidth={48}
        imgHeight={48}
        imgBorderColor="#fff"
        imgBorderWidth={2}
      />
      <View style={styles.names}>
        <Text style={styles.company}>{employee.CorpName}</Text>
        <Text style={styles.name}>
          {[display.name(employee.EmpName), employee.DeptName].filter(Boolean).join(' · ')}
        </Text>
      </View>
    </Press>
  </View>
));

/**
 * The picture lies behind the texts without taking room, as it is positioned absolutely and
 * rendered first. Of the least height of 136, the padding takes 36, which leaves 100 for the
 * person's row of at least 72.
 */
const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  header: { minHeight: 136, paddingBottom: OVERLAP, backgroundColor: COLORS.primary },
  person: {
    minHeight: 72,
    paddingHorizontal: SPACE.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
  },
  // Beside the plane of the picture.
  names: { flex: 1, paddingRight: 40 },
  company: { ...TEXT.title, color: '#fff' },
  name: { ...TEXT.note, color: '#fff' },
});
