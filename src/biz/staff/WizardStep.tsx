/*
 * Gives the three pages of entering an employee one frame: the steps on top, the form scrolling in
 * the middle, the buttons below. A page passes its rows as children and reaches the Form around
 * them through the `rows` ref. Nothing is kept here, and moving between the steps is left to the
 * buttons that are passed in.
 */
import { observer } from 'mobx-react-lite';
import { Fragment, type ReactNode, type Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Form } from '@/components/form';
import { BottomButtons, type BottomButton } from '@/components/form/BottomButtons';
import { HostScreen } from '@/components/HostScreen';
import { Icon } from '@/components/Icon';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { usePage } from '@/navigation';
import { Text } from '@/platform/Text';

interface Props {
  /**
   * Counted from 1, while Steps counts its titles from 0 and adds one before comparing.
   */
  step: 1 | 2 | 3;
  rows: Ref<Form>;
  /**
   * These stand outside the ScrollView, so they do not scroll away with a long form.
   */
  buttons: BottomButton[];
  children: ReactNode;
}

/** One of the three pages on which a new employee is entered. */
export const WizardStep = observer(({ step, rows, buttons, children }: Props) => (
  <HostScreen title={locale.passengers_newEmployees} navigator={usePage()!.navigator}>
    <Steps current={step} />
    <ScrollView
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={styles.rows}
    >
      <Form ref={rows}>{children}</Form>
    </ScrollView>
    <BottomButtons buttons={buttons} />
  </HostScreen>
));

/**
 * Tells passed, current and coming steps apart. With 2 as the current one, the first title gives 1
 * < 2 and is passed, the second matches and is also announced as the current step, and the third
 * keeps the plain style.
 */
const Steps = observer(({ current }: { current: number }) => (
  <View style={styles.steps}>
    {[
      `① ${locale.passengers_employeeInformation}`,
      `② ${locale.passengers_relevantPolicy}`,
      `③ ${locale.passengers_accountDredge}`,
    ].map((title, place) => (
      <Fragment key={title}>
        {place > 0 && <Icon icon="0xe677" size={12} color={COLORS.textLighter} />}
        <Text
          aria-current={place + 1 === current ? 'step' : undefined}
          style={[
            styles.title,
            place + 1 < current && styles.passed,
            place + 1 === current && styles.current,
          ]}
        >
          {title}
        </Text>
      </Fragment>
    ))}
  </View>
));

/**
 * Later styles win, so `passed` and `current` are applied after `title`, and `current` spreads
 * TEXT.body before setting its own size, weight and colour.
 */
const styles = StyleSheet.create({
  steps: {
    minHeight: 44,
    paddingHorizontal: SPACE.s,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: '#fff',
  },
  title: { fontSize: 14, lineHeight: 20, color: COLORS.textSecondary },
  passed: { color: COLORS.textBase },
  current: { ...TEXT.body, fontSize: 14, fontWeight: 'bold', color: COLORS.secondary },
  rows: { paddingBottom: SPACE.l },
});
