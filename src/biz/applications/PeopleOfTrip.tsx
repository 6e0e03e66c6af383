/*
 * Shows the two groups of people on the application form: fellow travellers, whom the user adds
 * and removes, and approvers, who are only displayed. The travellers are the store's `staffData`;
 * the selection page and a press on a person both replace that list through `edit`. The approvers
 * come from `userRoles`, which may still be loading, have failed or hold the levels of approval.
 */
import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { FormCard, Inside } from '@/components/form/FormCard';
import { Icon } from '@/components/Icon';
import { BADGE, PersonBadge } from '@/components/PersonBadge';
import { Press } from '@/components/Press';
import { RetryLine } from '@/components/RetryLine';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { useOpen, type Navigator } from '@/navigation';
import { Text } from '@/platform/Text';
import type { BusinessTripApplicationFormStore } from './BusinessTripApplicationFormStore';

interface Props {
  store: BusinessTripApplicationFormStore;
}

/**
 * `mark` is part of the same text as the name and shares its two lines.
 */
const Person = ({ name, mark = '' }: { name: string; mark?: string }) => (
  <View style={styles.person}>
    <PersonBadge name={name} />
    <Text isName numberOfLines={2} style={styles.name}>
      {name + mark}
    </Text>
  </View>
);

/** Who comes along. */
export const FellowWorkers = observer(({ store, navigator }: Props & { navigator: Navigator }) => {
  const open = useOpen(navigator);
  // The selection page gets a copy of the list, so that adding or removing entries there leaves
  // the form alone until `checkedData` is called.
  const choose = () =>
    open('EmployeeSelectPage', {
      type: 1,
      routetrip: store,
      staffData: [...store.staffData],
      productType: store.ticketType,
      // The answer replaces the whole list and is not added to it, so it has to contain those who
      // were chosen before and shall stay.
      checkedData: (staffData) => store.edit({ staffData }),
    });
  // A press on a person removes that very object, compared by identity, by way of a new array.
  // `PersonCode` is the key and has to be unique within the list.
  return (
    <FormCard title={locale.orderDetail_fellowWorker} note={locale.businessApplication_clickDelete}>
      <Inside>
        <View style={styles.people}>
          {store.staffData.map((worker) => (
            <Press
              key={worker.PersonCode}
              aria-label={`删除${worker.PersonName}`}
              onPress={() =>
                store.edit({ staffData: store.staffData.filter((one) => one !== worker) })
              }
            >
              <Person name={worker.PersonName} mark=" －" />
            </Press>
          ))}
          <Press aria-label="添加同行人" style={styles.add} onPress={choose}>
            <Icon icon="0xe680" size={20} color={COLORS.textSecondary} />
          </Press>
        </View>
      </Inside>
    </FormCard>
  );
});

/** Who will decide: step by step, those of one step beside each other. */
export const Approvers = observer(({ store: { userRoles } }: Props) => {
  // Levels that are there win over a failure; without either, the indicator shows.
  const { result: levels, failure, reload } = userRoles;
  // An empty result means that nobody has to decide, so the card is left out. An undefined one
  // goes on, to show progress or the failure.
  if (levels && !levels.length) return null;
  // An arrow stands before each step but the first, a slash before each person but the first of a
  // step. With A and B in step one and C in step two this reads A / B, arrow, C.
  return (
    <FormCard
      title={locale.businessApplication_approver}
      note={locale.businessApplication_backstageConfigure}
    >
      <Inside>
        {levels ? (
          <View style={styles.people}>
            {levels.map(({ RoleIDs, userRoles: people }, step) => (
              <Fragment key={RoleIDs}>
                {step > 0 && (
                  <Icon icon="0xe69a" size={18} color={COLORS.textLighter} style={styles.next} />
                )}
                {people.map(({ UserCode, UserName }, place) => (
                  <Fragment key={UserCode}>
                    {place > 0 && <Text style={styles.or}>/</Text>}
                    <Person name={UserName} />
                  </Fragment>
                ))}
              </Fragment>
            ))}
          </View>
        ) : failure ? (
          <RetryLine message={`审批人获取失败：${failure}`} onRetry={() => void reload()} />
        ) : (
          <ActivityIndicator text={locale.loading} />
        )}
      </Inside>
    </FormCard>
  );
});

/**
 * The row reaches `SPACE.s` beyond the inset on both sides. The add button takes the same margin
 * back, so that it starts at the edge of the inset when nobody is chosen yet.
 */
const styles = StyleSheet.create({
  people: {
    marginHorizontal: -SPACE.s,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    gap: SPACE.xs,
  },
  person: { width: 64, alignItems: 'center', gap: SPACE.xs },
  name: { ...TEXT.caption, textAlign: 'center' },
  add: {
    width: BADGE,
    height: BADGE,
    marginHorizontal: SPACE.s,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE / 2,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.textLighter,
  },
  // Beside the badges, however long the names below them are.
  next: { lineHeight: BADGE },
  or: { ...TEXT.heading, lineHeight: BADGE, color: COLORS.textSecondary },
});
