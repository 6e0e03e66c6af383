import type { KeyboardEvent, ReactNode } from 'react';
import type { StyleProp, TextProps, TextStyle } from 'react-native';
import { Text } from '@/platform/Text';
import { openLink } from '../openLink';
import { COLORS } from '../theme';

interface Props {
  href: string;
  style?: StyleProp<TextStyle>;
  /** Opens a web page. Telephones need no help. */
  onOpenUrl?: (address: string) => void;
  children: ReactNode;
}

/** A link inside a text. The browser reaches it by keyboard, too. */
export function LinkText({ href, style, onOpenUrl, children }: Props) {
  const open = () => openLink(href, onOpenUrl);
  const keyboard = {
    tabIndex: 0,
    onKeyDown(event: KeyboardEvent) {
      if (event.key !== 'Enter') return;
      event.preventDefault(); // or it would also press a button that opens under it
      open();
    },
  } as TextProps;
  return (
    <Text role="link" {...keyboard} style={[{ color: COLORS.link }, style]} onPress={open}>
      {children}
    </Text>
  );
}
