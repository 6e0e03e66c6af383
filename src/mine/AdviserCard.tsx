/*
 * Draws the card of the signed-in adviser. Without `staff` it shows a retry line after a failure
 * and a spinner otherwise; with it, the face, the name, some lines of text and perhaps a code
 * picture. It keeps no state: taps go out through the callbacks, and the parent answers with new
 * props.
 */
import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { AvatarImage } from '@/components/AvatarImage';
import { Card } from '@/components/Card';
import { Photo } from '@/components/Photo';
import { Press } from '@/components/Press';
import { RetryLine } from '@/components/RetryLine';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import type { StaffInfo } from '@/net/records';
import { session } from '@/net/session';
import { UtilFunc } from '@/net/UtilFunc';
import { Text } from '@/platform/Text';

interface Props {
  /** Not there while it loads, or after that failed. */
  staff?: StaffInfo;
  /**
   * Matters just while `staff` is missing.
   */
  failure?: string;
  onRetry: () => void;
  onFace: () => void;
  /**
   * Called from the texts and from the free area of the card alike.
   */
  onPress: () => void;
}

/** Who is signed in. */
export const AdviserCard = observer(({ staff, failure, onRetry, onFace, onPress }: Props) => {
  // Staff goes before failure: if both are given, the data stays on the card and no retry line
  // appears.
  if (!staff)
    return (
      <Card style={styles.card}>
        {failure ? (
          <RetryLine message="个人资料加载失败" onRetry={onRetry} />
        ) : (
          <ActivityIndicator />
        )}
      </Card>
    );
  const { StaffName, UserLogo, ...rest } = staff;
  // In their order on the screen. Empty ones are filtered out below, so without a WorkPhone three
  // lines remain and no gap shows.
  const lines = [rest.UserCode, rest.WorkPhone, rest.DepartmentName, rest.CompanyName];
  // Comes from the login and not from `staff`. The `!!` below turns an empty text into false,
  // since React Native refuses a bare text outside a Text.
  const { DYOriginalURL } = session.loginUserResult;
  return (
    <Card style={styles.card}>
      {/* The whole card leads on, but for the face; readers find the texts as its button. */}
      <Pressable accessible={false} tabIndex={-1} style={styles.area} onPress={onPress}>
        <Press aria-label="查看头像" onPress={onFace}>
          <AvatarImage
            pathType={1}
            imagePath={UtilFunc.getFaceUrlPath(UserLogo, 120)}
            imgWidth={70}
            imgHeight={70}
          />
        </Press>
        <Press style={styles.texts} onPress={onPress}>
          <Text style={TEXT.title}>{StaffName}</Text>
          {lines.filter(Boolean).map((line, place) => (
            <Text key={place} style={styles.line}>
              {line}
            </Text>
          ))}
        </Press>
        {!!DYOriginalURL && (
          <Photo
            label="抖音码"
            uri={`${UtilFunc.getPosterImagePath(DYOriginalURL)}!120`}
            style={styles.code}
          />
        )}
      </Pressable>
    </Card>
  );
});

/**
 * Both states of the card share `card`; its minimum height keeps the room while just the spinner
 * or the retry line is inside.
 */
const styles = StyleSheet.create({
  card: { minHeight: 130, padding: 0, justifyContent: 'center' },
  area: { padding: SPACE.m, gap: SPACE.m, flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
  line: { ...TEXT.note, color: COLORS.textLight },
  code: { width: 60, height: 60, borderRadius: 4 },
});
