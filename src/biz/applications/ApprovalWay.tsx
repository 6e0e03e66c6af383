import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { askToCall } from '@/components/askToCall';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { PersonBadge } from '@/components/PersonBadge';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { showTime } from '@/i18n/times';
import type { BusinessTripApplication } from '@/net/services/BusinessTrip';
import { Text } from '@/platform/Text';
import { isPending } from './application';
import { approvalChain, timeTaken, type ChainMark } from './approvalChain';

interface Props {
  application: BusinessTripApplication;
  /** Nobody reminds himself. */
  userCode: string;
}

/** The applicant and all who decide, in their order. */
export const ApprovalWay = observer(({ application, userCode }: Props) => (
  <Card>
    <Step marks={['passed']} isLast={!application.AApproveUser?.length}>
      <Person
        name={application.ApplicantUserName}
        state={locale.orderDetail_applyFor}
        time={application.CreateDate}
      />
    </Step>
    {approvalChain(application.AApproveUser ?? []).map(
      ({ RoleID, marks, approvers }, place, roles) => (
        <Step key={RoleID} marks={marks} isLast={place === roles.length - 1}>
          {approvers.map((one) => (
            <Person
              key={one.UserCode}
              name={one.UserName}
              state={one.state}
              time={one.CreateDate}
              taken={timeTaken(one)}
              phone={
                isPending(application) && isPending(one) && one.UserCode !== userCode
                  ? one.Phone
                  : undefined
              }
            />
          ))}
        </Step>
      ),
    )}
  </Card>
));

const markIcons = {
  passed: { icon: '0xe676', color: COLORS.primary },
  refused: { icon: '0xe698', color: COLORS.secondary },
  waiting: { icon: '0xe69b', color: COLORS.textLighter },
} as const;

interface StepProps {
  marks: readonly ChainMark[];
  /** Nobody is asked after it. */
  isLast: boolean;
  children: ReactNode;
}

const Step = ({ marks, isLast, children }: StepProps) => (
  <View style={styles.step}>
    <View style={styles.marks}>
      {marks.map((mark) => (
        <Icon key={mark} size={18} {...markIcons[mark]} />
      ))}
      {!isLast && <View style={styles.way} />}
    </View>
    <View style={styles.people}>{children}</View>
  </View>
);

interface PersonProps {
  name: string;
  state: string;
  time?: string | null;
  /** How long he took to decide. */
  taken?: string;
  /** Given, he can be reminded. */
  phone?: string | null;
}

const Person = observer(({ name, state, time, taken, phone }: PersonProps) => (
  <View style={styles.person}>
    <PersonBadge name={name} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <Text style={styles.name}>{name}</Text>
        {!!time && <Text style={TEXT.caption}>{showTime(time, 'YYYY.MM.DD  HH:mm')}</Text>}
      </View>
      <View style={styles.line}>
        <Text style={styles.state}>{state}</Text>
        {!!taken && <Text style={TEXT.caption}>{taken}</Text>}
      </View>
    </View>
    {!!phone && (
      <Press style={styles.remind} onPress={() => askToCall(phone)}>
        <Text style={styles.remindText}>{locale.hurryUp}</Text>
      </Press>
    )}
  </View>
));

const styles = StyleSheet.create({
  step: { flexDirection: 'row' },
  marks: { width: 28, paddingTop: 18, alignItems: 'flex-start', gap: 2 },
  way: { flex: 1, width: 1, marginLeft: 8, backgroundColor: COLORS.line },
  people: { flex: 1 },
  person: { paddingVertical: SPACE.xs, flexDirection: 'row', gap: SPACE.s },
  texts: { flex: 1 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: SPACE.s },
  name: { ...TEXT.body, flexGrow: 1 },
  state: { ...TEXT.note, flexGrow: 1 },
  remind: {
    height: 40,
    alignSelf: 'center',
    paddingHorizontal: SPACE.s,
    justifyContent: 'center',
    borderRadius: 20,
    borderWidth: 1,
    borderColor: COLORS.primary,
  },
  remindText: { ...TEXT.note, color: COLORS.primary },
});
