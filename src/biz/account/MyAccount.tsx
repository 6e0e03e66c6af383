/*
 * Shows an employee his own record in cards and leads to whatever changes it. The values are taken
 * from employee.MyInfo at each render, while opening the screen also starts renewAccount, which
 * may replace that record in the background. Sex and portrait are changed from here, through
 * useUpdate and useNewFace; the text fields hand their type, title and current content to the
 * screen EditMyAccountInfo. The button at the end signs out through exitLoginClick.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { AvatarImage } from '@/components/AvatarImage';
import { Button } from '@/components/Button';
import { FormCard } from '@/components/form/FormCard';
import { HostScreen } from '@/components/HostScreen';
import { InfoBar } from '@/components/InfoBar';
import { SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { useOpen, type ScreenProps } from '@/navigation';
import type { BizPerson } from '@/net/records';
import { forEmployees } from '../forEmployees';
import { withInformation } from './changes';
import { DepartmentRow } from './DepartmentRow';
import { exitLoginClick } from './exit';
import { ListSheet } from './ListSheet';
import { contactOf } from './record';
import { renewAccount } from './update';
import { useNewFace } from './useNewFace';
import { useUpdate } from './useUpdate';

/**
 * The row keeps no copy of the choice: it shows the prop, so a new sex appears only once the
 * record has changed. A sex that is neither 'M' nor 'F' finds no entry, and the row gets no text.
 */
function SexRow({ sex }: { sex: BizPerson['Information']['Sex'] }) {
  const [isAsking, setAsking] = useState(false);
  const update = useUpdate();
  // The const assertion keeps the keys as the literals 'M' and 'F', which Sex in the record
  // accepts; clientManRecord later turns them into 'Male' and 'Female'.
  const sexes = [
    { key: 'M', text: locale.man },
    { key: 'F', text: locale.woman },
  ] as const;
  return (
    <>
      <InfoBar
        isVisible
        leftText={locale.sex}
        rightText={sexes.find(({ key }) => key === sex)?.text}
        clickEvent={() => setAsking(true)}
      />
      <ListSheet
        visible={isAsking}
        title={locale.sex}
        rows={sexes}
        onClose={() => setAsking(false)}
        onPress={({ key }) => {
          // The sheet closes before the change is sent, whatever becomes of it.
          setAsking(false);
          update(withInformation({ Sex: key }));
        }}
      />
    </>
  );
}

/**
 * useNewFace is a hook that runs while this component renders, so the call must stay
 * unconditional; the row gets the handler that it returns.
 */
const FaceRow = ({ face }: { face?: string }) => (
  <InfoBar
    isVisible
    leftText={locale.portrait}
    rightText={<AvatarImage pathType={1} imagePath={face} imgWidth={38} imgHeight={38} />}
    clickEvent={useNewFace()}
  />
);

/** An employee's own record: what he may change of it, and what his company has settled for him. */
export const MyAccount = forEmployees(({ navigator, employee }) => {
  const open = useOpen(navigator);
  // Runs once per mount. The void keeps the promise from being returned to React as a cleanup
  // function, and renewAccount catches its own failures, so none goes unhandled.
  useEffect(() => void renewAccount(), []);

  const { UserImage, Result } = employee.MyInfo;
  const { Information, Company, Account, Annts, CostDetail } = Result;
  // A null or missing value becomes '' both in the row and in the Content to edit. For telephone
  // and mail the value comes from contactOf, which picks the same entry that withContact replaces.
  const field = (
    Type: ScreenProps<'EditMyAccountInfo'>['Type'],
    Title: string,
    value?: string | null,
  ) => (
    <InfoBar
      isVisible
      leftText={Title}
      rightText={value ?? ''}
      clickEvent={() => open('EditMyAccountInfo', { Type, Title, Content: value ?? '' })}
    />
  );
  // The keys are names of screens, handed to open as they are, and their order is the order of the
  // rows. Object.keys gives plain strings, hence the cast below.
  const pages = {
    ProofInfo: locale.credentialsInfo,
    AirCompanyCade: locale.airlinesCard,
    TripPolicy: locale.tripPolicy,
    ApprovalRule: locale.approvalRule,
  } as const;
  return (
    <HostScreen title={locale.myAccount} navigator={navigator}>
      <ScrollView contentContainerStyle={styles.content}>
        <FormCard>
          <FaceRow face={UserImage} />
          {field('FullName', locale.name, Information.FullName)}
          {field('LastNameEn', locale.lastName, Information.LastNameEn)}
          {field('FirstNameEn', locale.firstName, Information.FirstNameEn)}
          <SexRow sex={Information.Sex} />
          {field('PHONE', locale.mpNumber, contactOf(Annts, 'PHONE'))}
          {field('EMAIL', locale.email, contactOf(Annts, 'EMAIL'))}
        </FormCard>
        <FormCard>
          <InfoBar leftText={locale.theCompany} rightText={Company.CompanyName ?? ''} />
          <DepartmentRow company={Company} />
          <InfoBar leftText={locale.role} rightText={Account.RoleName ?? ''} />
          <InfoBar leftText={locale.core} rightText={CostDetail?.CostName ?? ''} />
        </FormCard>
        <FormCard>
          {(Object.keys(pages) as (keyof typeof pages)[]).map((name) => (
            <InfoBar key={name} isVisible leftText={pages[name]} clickEvent={() => open(name)} />
          ))}
        </FormCard>
        <Button type="warning" style={styles.exit} onClick={() => exitLoginClick({ navigator })}>
          {locale.exitLogin}
        </Button>
      </ScrollView>
    </HostScreen>
  );
});

const styles = StyleSheet.create({
  content: { paddingBottom: SPACE.xl },
  exit: { margin: SPACE.m },
});
