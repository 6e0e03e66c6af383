/*
 * Puts together the text field, the buttons beside it and the panel that opens below, all reading
 * one InputBar that lives as long as the view. Typing and presses change the bar, and the
 * observers draw again what depends on it. The bar in turn tells the host about texts, drafts and
 * heights. It holds a single panel value, so the emoji and the actions are not open together.
 */
import { observer } from 'mobx-react-lite';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/components/Icon';
import { keepsFocus } from '@/components/keepsFocus';
import { Press } from '@/components/Press';
import { theme } from '@/components/theme';
import { BackKey } from '@/platform/BackKey';
import { hideKeyboard } from '@/platform/keyboard';
import { firstHalf } from '@/platform/lastPress';
import { Text } from '@/platform/Text';
import { useLatest } from '@/platform/useLatest';
import { ACCENT } from '@/messaging/components/colors';
import { chatIcons } from '../../chatIcons';
import { ActionsPanel, type ActionsPanelProps } from './ActionsPanel';
import { EmojiPanel, type EmojiPanelProps } from './EmojiPanel';
import { InputBar, type InputHost } from './InputBar';
import { InputField } from './InputField';

export interface InputViewProps
  extends InputHost, ActionsPanelProps, Pick<EmojiPanelProps, 'emojiPacks' | 'onCustomEmojiClick'> {
  /**
   * Lets a parent close the open panel; the type shows it nothing else of the bar.
   */
  ref?: Ref<Pick<InputBar, 'hidenFeatureView'>>;
  /** The text that the bar starts with. */
  draft?: string;
  /** Hears 100 when the text field gains the focus, and 0 when it loses it. */
  keyBoardHeight?: (height: number) => void;
  /**
   * Comes after the bar's own style, so it wins where both set the same property.
   */
  inputViewStyle?: StyleProp<ViewStyle>;
}

/** The bar below a chat: text, emoji and pictures. It sends nothing itself. */
export const InputView = observer((props: InputViewProps) => {
  // The bar outlasts a single render, so it gets a ref to the props and looks up a callback only
  // at the moment it calls it.
  const host = useLatest<InputHost>(props);
  // The function runs at the first render only. A draft that changes later does not reach the
  // field, so another conversation needs a newly mounted view.
  const [bar] = useState(() => new InputBar(host, props.draft));
  useImperativeHandle(props.ref, () => bar, [bar]);
  return (
    <View style={[styles.bar, props.inputViewStyle]}>
      <View style={styles.row}>
        <InputField bar={bar} keyBoardHeight={props.keyBoardHeight} />
        <Buttons bar={bar} />
      </View>
      {(bar.isEmoji || bar.isAction) && (
        <BackKey
          onPress={() => {
            // BackKey is mounted only while a panel is open, so with none open this view does not
            // take the back key.
            bar.hidenFeatureView();
            return true;
          }}
        />
      )}
      {bar.isEmoji && (
        <EmojiPanel
          bar={bar}
          emojiPacks={props.emojiPacks}
          onCustomEmojiClick={props.onCustomEmojiClick}
        />
      )}
      {bar.isAction && (
        <ActionsPanel
          onSendImage={props.onSendImage}
          onSendCamera={props.onSendCamera}
          onReportClick={props.onReportClick}
        />
      )}
    </View>
  );
});

const Buttons = observer(({ bar }: { bar: InputBar }) => {
  // Holds a question to ask later and not a flag: firstHalf() gives it at the time of sending, and
  // toggle asks it at the next press. Before the first sending the answer is no. It is a ref
  // because a change of it needs no new drawing.
  const isSecondHalf = useRef((): boolean => false);
  const send = () => {
    // This comes before bar.send(), which empties the text and so puts another button in the place
    // of this one.
    isSecondHalf.current = firstHalf();
    bar.send();
  };
  const toggle = (panel: 'emoji' | 'actions') => {
    // Whoever presses "发送" twice means none of the buttons that have moved there.
    if (isSecondHalf.current()) return;
    // The panel opens below the bar, where the keyboard would otherwise still be. keepsFocus stops
    // a mouse press from moving the focus, so the keyboard has to be told to go.
    hideKeyboard();
    bar.toggle(panel);
  };
  // The second place has the send button while there is text, a lone blank included, and the
  // button for the actions when there is none.
  return (
    <>
      <Press
        {...keepsFocus}
        aria-label="表情"
        aria-expanded={bar.isEmoji}
        style={styles.button}
        onPress={() => toggle('emoji')}
      >
        <Icon icon={chatIcons.IconEmoji} size={30} color="#555" />
      </Press>
      {bar.value ? (
        <Press {...keepsFocus} style={styles.button} onPress={send}>
          <Text maxFontSizeMultiplier={1.2} style={styles.send}>
            发送
          </Text>
        </Press>
      ) : (
        <Press
          {...keepsFocus}
          aria-label="更多"
          aria-expanded={bar.isAction}
          style={styles.button}
          onPress={() => toggle('actions')}
        >
          <Icon icon={chatIcons.IconActtion} size={30} color="#555" />
        </Press>
      )}
    </>
  );
});

/**
 * The row's least height of 50 is the height that InputBar tells with no panel open, 100 in its
 * design, halved. A change here needs one there.
 */
const styles = StyleSheet.create({
  bar: {
    backgroundColor: '#f6f6f6',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: '#ddd',
  },
  // The buttons stay beside the last line of a long text.
  row: { minHeight: 50, paddingRight: 5, flexDirection: 'row', alignItems: 'flex-end' },
  button: { minWidth: 40, height: 50, alignItems: 'center', justifyContent: 'center' },
  send: {
    marginHorizontal: 5,
    paddingHorizontal: 11,
    borderRadius: theme.radius.button,
    fontSize: 15,
    lineHeight: 34,
    color: '#fff',
    backgroundColor: ACCENT,
    overflow: 'hidden',
  },
});
