/*
 * Lets the user tick colleagues and returns their user codes. The contacts are read once, on the
 * first draw of Selection, and later changes to them or to chosen are not taken up. Ticks live in
 * a Choice, and the button joins them with the codes that matched nobody.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { imClient } from '@/messaging/core';
import { isStaff } from '@/messaging/core/contacts';
import { FooterButton } from '../FooterButton';
import { WhenStarted } from '../WhenStarted';
import { Choice } from './Choice';
import { SearchableContacts } from './SearchableContacts';

interface Props {
  /** The user codes of those who are chosen already. */
  chosen: readonly string[];
  onChosen: (userCodes: string[]) => void;
}

/**
 * Codes may be numbers, while chosen holds strings: 12 becomes '12' and matches. A missing code
 * becomes an empty one, which open filters out.
 */
const codeOf = ({ UserCode }: { UserCode?: string | number }) => String(UserCode ?? '');

function open(chosen: readonly string[]) {
  const colleagues = imClient.contantUsers.filter((user) => isStaff(user) && codeOf(user));
  const codes = new Set(colleagues.map(codeOf));
  const choice = new Choice([]);
  // Choice binds its methods, so pick can be handed over bare. The order is that of the contacts,
  // not of chosen.
  colleagues.filter((user) => chosen.includes(codeOf(user))).forEach(choice.pick);
  // With chosen ['7', '9'] and only 7 among the colleagues, 7 is ticked and 9 is unlisted: the
  // button counts 1 + 1 and returns ['9', '7'].
  return { colleagues, choice, unlisted: chosen.filter((code) => !codes.has(code)) };
}

const Selection = observer(({ chosen, onChosen }: Props) => {
  /** Those whom the user does not know stay chosen. */
  const [{ colleagues, choice, unlisted }] = useState(() => open(chosen));
  return (
    <View style={styles.page}>
      <SearchableContacts
        data={colleagues}
        multiSelect
        getChecked={choice.getChecked}
        onContactUserChecked={choice.pick}
        onContactUserUnchecked={choice.giveUp}
      />
      <FooterButton
        text={`已选(${unlisted.length + choice.count})人`}
        onClick={() => onChosen([...unlisted, ...choice.picked.map(codeOf)])}
      />
    </View>
  );
});

/** Chooses among the staff whom the user has in his contacts. */
export const ColleagueSelect = (props: Props) => (
  <WhenStarted>
    <Selection {...props} />
  </WhenStarted>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
