/*
 * Draws alerts as layers over the page and lets them wait in line. Each call to alert makes its
 * own `show` function, which is also its entry in `waiting`; the first entry is the alert on the
 * screen. Dialog reports a press to `close`, which removes the layer, opens the next entry and
 * then runs the answer. Because `close` compares its own `show` with the first entry, an alert can
 * end only once, and only while it is in front.
 */
import { useEffect, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import type { AlertButton, AlertOptions } from './Alert';
import { DialogText } from './DialogText';
import { display } from './display';
import { isTyping } from './focus.web';
import { layers } from './Overlay';
import { Text } from './Text';

interface DialogProps {
  title?: string | null;
  message?: string | null;
  buttons: AlertButton[];
  /**
   * Called without a button when the shade is pressed, which ends in onDismiss.
   */
  onPress: (button?: AlertButton) => void;
  /**
   * Whether a press on the shade closes the alert; without it the shade only keeps presses from
   * the page.
   */
  cancelable: boolean;
  /** It opened while he wrote: his next keys are not meant for a button. */
  isTyping: boolean;
}

/** Letters that surely fit into the window. */
const LONG = 200;

function Dialog(props: DialogProps) {
  const { title, message, buttons, onPress, cancelable, isTyping } = props;
  const box = useRef<View>(null);
  const last = useRef<View>(null);
  // Normally the last button gets the focus, so that Enter answers. While somebody is typing the
  // box gets it instead: its tabIndex of -1 lets a script focus it, and keys that arrive there
  // press nothing.
  useEffect(() => (isTyping ? box : last).current?.focus(), [isTyping]);
  return (
    <View style={styles.cover}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        style={[StyleSheet.absoluteFill, styles.shade]}
        onPress={() => cancelable && onPress()}
      />
      <View
        ref={box}
        role="alertdialog"
        tabIndex={-1}
        aria-modal
        aria-label={title || message || buttons[0]?.text}
        style={styles.box}
      >
        {(!!title || !!message) && (
          <ScrollView
            // The keys scroll it, where there is more than the window shows.
            tabIndex={(message?.length ?? 0) > LONG ? 0 : undefined}
            style={styles.texts}
          >
            {!!title && <Text style={styles.title}>{title}</Text>}
            {!!message && (
              <DialogText style={[styles.message, !title && styles.alone]}>{message}</DialogText>
            )}
          </ScrollView>
        )}
        <View style={buttons.length === 2 ? styles.row : undefined}>
          {buttons.map((button, position) => (
            <Pressable
              key={position}
              ref={position === buttons.length - 1 ? last : undefined}
              role="button"
              style={({ pressed }) => [
                styles.button,
                buttons.length === 2 && styles.half,
                buttons.length === 2 && position === 1 && styles.second,
                pressed && styles.pressed,
              ]}
              onPress={() => onPress(button)}
            >
              <Text
                style={[
                  styles.caption,
                  button.style === 'cancel' && styles.cancel,
                  button.style === 'destructive' && styles.destructive,
                ]}
              >
                {button.text ?? display.confirm}
              </Text>
            </Pressable>
          ))}
        </View>
      </View>
    </View>
  );
}

/** One shows at a time, as on the phone: what has happened first is read first. */
const waiting: (() => void)[] = [];

/** The browser's own alert would stop the page, so this one is drawn. */
export const Alert = {
  alert(
    title?: string | null,
    message?: string | null,
    buttons: AlertButton[] = [{ text: display.confirm }],
    { cancelable = false, onDismiss }: AlertOptions = {},
  ) {
    // Known only once the layer shows; an alert may wait in line long before that.
    let id = 0;
    // The order matters. The next alert opens before the answer runs, so an alert that onPress
    // asks for goes behind those already waiting, and an onPress that throws cannot hold up the
    // line.
    const close = (button?: AlertButton) => {
      if (waiting[0] !== show) return; // pressed twice
      layers.remove(id);
      waiting.shift();
      waiting[0]?.();
      // Either the button's own onPress or onDismiss is called, never both; a button without
      // onPress just closes.
      if (button) button.onPress?.();
      else onDismiss?.();
    };
    // The button that the way back stands for: the one with the style cancel, or else the only
    // one. Of two buttons such as 否 and 是, both without a style, neither is taken.
    const wayOut =
      buttons.find(({ style }) => style === 'cancel') ??
      (buttons.length === 1 ? buttons[0] : undefined);
    // Runs when the alert's turn comes, not when it is asked for. So the script of the texts and
    // whether somebody is typing are those of the moment it appears.
    const show = () => {
      id = layers.show({
        level: 'alert',
        // With a way out, going back counts as pressing that button. Without one, a cancelable
        // alert is dismissed through onDismiss, and any other stays open until a button is
        // pressed.
        onBack: () => {
          if (wayOut || cancelable) close(wayOut);
        },
        content: (
          <Dialog
            title={title && display.notice(title)}
            message={message && display.notice(message)}
            buttons={buttons}
            cancelable={cancelable}
            isTyping={isTyping()}
            onPress={close}
          />
        ),
      });
    };
    // push answers the new length: 1 means that nobody is ahead and it shows now. From 2 on, the
    // `close` of the alert before calls it.
    if (waiting.push(show) === 1) show();
  },
};

/**
 * One colour for the line above each button and for the one between two buttons side by side.
 */
const line = { borderColor: '#e5e5e5' };
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  shade: { backgroundColor: 'rgba(0,0,0,0.4)' },
  box: {
    width: 290,
    maxHeight: '80%',
    borderRadius: 10,
    backgroundColor: '#fff',
    overflow: 'hidden',
  },
  texts: { flexGrow: 0, flexShrink: 1, paddingHorizontal: 20, paddingVertical: 20 },
  title: { fontSize: 17, fontWeight: '600', color: '#333', textAlign: 'center', lineHeight: 24 },
  message: { marginTop: 8, fontSize: 15, color: '#666', lineHeight: 22 },
  alone: { marginTop: 0, color: '#333' },
  row: { flexDirection: 'row' },
  button: {
    ...line,
    borderTopWidth: 1,
    minHeight: 48,
    paddingHorizontal: 10,
    paddingVertical: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  half: { flex: 1 },
  second: { borderLeftWidth: 1 },
  pressed: { backgroundColor: '#f3f3f3' },
  caption: { fontSize: 17, lineHeight: 21, color: '#159e7d', textAlign: 'center' },
  cancel: { color: '#666' },
  destructive: { color: '#fa5e5b' },
});
