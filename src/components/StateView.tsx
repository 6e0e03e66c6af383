import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { componentTexts } from '@/i18n/componentTexts';
import { Picture } from '@/platform/Picture';
import { Text } from '@/platform/Text';
import { ActivityIndicator } from './ActivityIndicator';
import { Press } from './Press';
import { COLORS, SPACE, TEXT } from './theme';

/** What each state shows: its picture, and the key of its text. */
export const states = {
  loading: { picture: undefined, text: 'state_loading' },
  empty: {
    picture: require('@/images/empty/no_data.png') as ImageSourcePropType,
    text: 'noDataTip_val',
  },
  notFound: {
    picture: require('@/images/empty/search_no_data.png') as ImageSourcePropType,
    text: 'noDataTip_val1',
  },
  timeout: {
    picture: require('@/images/empty/timeout.png') as ImageSourcePropType,
    text: 'noDataTip_val2',
  },
  failed: {
    picture: require('@/images/empty/network.png') as ImageSourcePropType,
    text: 'noDataTip_val3',
  },
  unbuilt: {
    picture: require('@/images/empty/unbuilt.png') as ImageSourcePropType,
    text: 'state_unbuilt',
  },
} as const;

interface Props {
  state: keyof typeof states;
  /** What is the matter, in a sentence; else the usual one. */
  text?: string;
  /** What the user can do about it. */
  hint?: string;
  /** The button; a failed view offers to try again. */
  action?: string;
  onAction?: () => void;
}

/** What a page or list shows while it has nothing else to show: always at the same place. */
export const StateView = observer((props: Props) => {
  const { state, text, hint, action = componentTexts.state_retry, onAction } = props;
  const { picture, text: usualText } = states[state];
  const role = state === 'failed' ? 'alert' : state === 'loading' ? 'status' : undefined;
  return (
    <View role={role} style={styles.place}>
      <View style={styles.picture}>
        {picture ? (
          <Picture own={picture} style={styles.picture} />
        ) : (
          <>
            <ActivityIndicator size="large" color={COLORS.primary} />
            {/* Fetched while there is a network: it cannot be had when it is needed. */}
            <Picture own={states.failed.picture} style={styles.ahead} />
          </>
        )}
      </View>
      <Text style={styles.text}>{text ?? componentTexts[usualText]}</Text>
      {!!hint && <Text style={styles.hint}>{hint}</Text>}
      {onAction && (
        <Press style={styles.button} onPress={onAction}>
          <Text style={styles.action}>{action}</Text>
        </Press>
      )}
    </View>
  );
});

const PICTURE = 120;

const styles = StyleSheet.create({
  place: { paddingTop: 100, paddingBottom: SPACE.xl, paddingHorizontal: SPACE.xl },
  picture: { width: PICTURE, height: PICTURE, alignSelf: 'center', justifyContent: 'center' },
  ahead: { position: 'absolute', width: 0, height: 0 },
  text: { ...TEXT.body, marginTop: SPACE.s, color: COLORS.textLight, textAlign: 'center' },
  hint: { ...TEXT.note, marginTop: SPACE.xs, textAlign: 'center' },
  button: {
    marginTop: SPACE.l,
    minWidth: PICTURE,
    height: 40,
    paddingHorizontal: SPACE.l,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    borderWidth: 1,
    borderColor: COLORS.primary,
  },
  action: { ...TEXT.body, color: COLORS.primary },
});
