/*
 * Draws one list row from optional parts, each shown only if its property is given. Two press
 * areas lie side by side rather than one within the other: the content calls onClick and the
 * button calls buttonClick. The content tells the row when it is held, and the row then tints its
 * whole width. It keeps no choice of its own, so ticks come from the owner.
 */
import { observer } from 'mobx-react-lite';
import { use, useState } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Icon } from '@/components/Icon';
import { RoomAtRight } from '@/components/LetterIndex';
import { PressBox } from '@/components/PressBox';
import { COLORS, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import type { IMConversationType } from '@/messaging/core/records';
import { ACCENT } from '../../colors';
import { Avatar } from '../Avatar';
import { chatIcons } from '../chatIcons';
import { imSharedStyles } from '../imSharedStyles';

export interface ContactItemProps {
  /** Shows a circle to tick. */
  checkbox?: boolean;
  /**
   * Counts only together with checkbox. A tap does not change it: the owner does so in onClick and
   * passes the new value.
   */
  checked?: boolean;
  /** Shows a face. */
  conversationType?: IMConversationType;
  /**
   * Both face properties are used only if conversationType is given, as no Avatar is drawn without
   * it.
   */
  faceUrlPath?: string;
  groupFaceUrlPaths?: readonly string[];
  /** 40 by 40. */
  thumb?: ImageSourcePropType;
  title?: string;
  /**
   * Cut after three lines; an empty note takes no line at all.
   */
  note?: string;
  /** A count of 0 is not shown. */
  extraText?: string | number;
  /**
   * Decides alone whether there is a button: buttonClick without a text draws nothing.
   */
  buttonText?: string;
  buttonClick?: () => void;
  /**
   * Without a button the arrow is part of the content and takes its taps. With one it stands at
   * the far right, outside both press areas.
   */
  arrow?: boolean;
  onClick?: () => void;
}

/**
 * The circle is 30 by 30 with or without its tick, so the texts beside it stay put.
 */
const Tick = ({ checked }: { checked?: boolean }) => (
  <View style={[styles.tick, checked && styles.ticked]}>
    {checked && <Icon icon="0xe699" size={20} color="#fff" />}
  </View>
);

const Texts = ({ title, note }: ContactItemProps) => (
  <View style={styles.texts}>
    <Text numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    {!!note && (
      <Text numberOfLines={3} style={styles.note}>
        {note}
      </Text>
    )}
  </View>
);

/** As high as its row, so that a finger that wants the button never opens the row. */
const Button = ({ buttonText, buttonClick }: ContactItemProps) => (
  <PressBox style={styles.buttonArea} onPress={buttonClick}>
    {({ pressed }) => (
      <View style={[styles.button, pressed && styles.pressedButton]}>
        <Text style={styles.buttonText}>{buttonText}</Text>
      </View>
    )}
  </PressBox>
);

/** The row of all lists of people, groups, units and tags. */
export const ContactItem = observer(function ContactItem(props: ContactItemProps) {
  // The double negation in the conditions below matters for numbers: a bare 0 before && would be
  // handed to React, which draws it as text instead of leaving it out.
  const { checkbox, checked, conversationType, thumb, extraText, buttonText, arrow } = props;
  // Kept here and not in PressBox, because the tint belongs to the outer View. The button has a
  // pressed state of its own, so holding it leaves the row untinted.
  const [isPressed, setIsPressed] = useState(false);
  // The context adds the room that something at the right edge needs: 20 gives 10 + 20 = 30. As
  // padding it still belongs to the press area.
  const paddingRight = MARGIN + use(RoomAtRight);
  return (
    <View
      style={[
        imSharedStyles['friend-list__item'],
        styles.row,
        isPressed && imSharedStyles['friend-list__item-tap'],
      ]}
    >
      <PressBox
        role={checkbox ? 'checkbox' : 'button'}
        aria-checked={checkbox ? !!checked : undefined}
        style={[styles.content, { paddingRight }]}
        onPress={props.onClick}
        onPressIn={() => setIsPressed(true)}
        onPressOut={() => setIsPressed(false)}
      >
        {checkbox && <Tick checked={checked} />}
        {conversationType && (
          <Avatar
            conversationType={conversationType}
            faceUrlPath={props.faceUrlPath}
            groupFaceUrlPaths={props.groupFaceUrlPaths}
          />
        )}
        {thumb !== undefined && <Image source={thumb} style={styles.thumb} />}
        <Texts {...props} />
        {!!extraText && (
          <Text numberOfLines={1} style={styles.extra}>
            {extraText}
          </Text>
        )}
        {arrow && !buttonText && <Arrow />}
      </PressBox>
      {!!buttonText && <Button {...props} />}
      {arrow && !!buttonText && <Arrow />}
    </View>
  );
});

const Arrow = () => <Icon icon={chatIcons.ArrowRight} size={20} color="#bbb" />;

const MARGIN = 10;

/**
 * The texts take the width that is left, and extra stops at 45% so that a long one cannot crowd
 * out the title. The row centres its children, so buttonArea has to stretch itself: in a row of 60
 * the 30 high button gets 15 more above and below that also take the tap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, borderColor: '#ebebeb' },
  content: {
    flex: 1,
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: MARGIN,
  },
  tick: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    borderWidth: 1,
    borderColor: '#ccc',
    backgroundColor: '#fff',
  },
  ticked: { borderColor: ACCENT, backgroundColor: ACCENT },
  thumb: { width: 40, height: 40 },
  texts: { flex: 1, paddingVertical: 5 },
  title: TEXT.heading,
  note: { ...TEXT.note, marginTop: 2 },
  extra: { maxWidth: '45%', fontSize: 14, lineHeight: 20, color: COLORS.textSecondary },
  buttonArea: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: MARGIN },
  button: {
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: ACCENT,
  },
  pressedButton: { backgroundColor: '#feefee' },
  buttonText: { fontSize: 14, lineHeight: 20, color: ACCENT },
});
