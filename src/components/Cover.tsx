import { useRef, type ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { KeyboardAvoider } from '@/platform/KeyboardAvoider';
import { Overlay } from '@/platform/Overlay';
import { useFocusInside } from './sheet/useFocusInside';

interface Props {
  /** What screen readers call the dialog. */
  title?: string;
  /** What dims the app. */
  maskStyle: StyleProp<ViewStyle>;
  onMaskPress?: (event: GestureResponderEvent) => void;
  /** Asked for by the back key and Escape. */
  onBack: () => void;
  /** Of the whole window; places the dialog in it. */
  style: StyleProp<ViewStyle>;
  dialogStyle: StyleProp<ViewStyle>;
  children: ReactNode;
}

const Dialog = ({ title, maskStyle, onMaskPress, style, dialogStyle, children }: Props) => {
  const dialog = useRef<View>(null);
  useFocusInside(dialog, true);
  return (
    <KeyboardAvoider style={[StyleSheet.absoluteFill, style]}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        style={[StyleSheet.absoluteFill, maskStyle]}
        onPress={onMaskPress}
      />
      <View
        ref={dialog}
        role="dialog"
        aria-modal
        aria-label={title}
        tabIndex={-1}
        style={[styles.dialog, dialogStyle]}
      >
        {children}
      </View>
    </KeyboardAvoider>
  );
};

/** A dialog over the dimmed app, clear of the keyboard. It shows and goes at once. */
export const Cover = (props: Props) => (
  <Overlay onBack={props.onBack}>
    <Dialog {...props} />
  </Overlay>
);

const styles = StyleSheet.create({
  dialog: { backgroundColor: '#fff', overflow: 'hidden' },
});
