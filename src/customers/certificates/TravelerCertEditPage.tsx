import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { useSubmit } from '@/components/load/useSubmit';
import { SPACE } from '@/components/theme';
import { Toast } from '@/components/Toast';
import { usePage } from '@/navigation';
import { CertificateFields } from './CertificateFields';
import type { PassportInfo } from './records';
import { Saving } from './Saving';

interface Props extends HostProps {
  /** 1 stores a new traveller, 2 changes a certificate. */
  Type: 1 | 2;
  PassportInfo: PassportInfo;
  /** The list may no longer be true, until `Refresh` is called. */
  onSaving: () => void;
  /** After something was saved, or may have been. */
  Refresh: () => void;
}

const adding = {
  loading: '上传证件信息中...',
  failure: '上传失败，请稍后再试!',
  // He is looked for where no answer comes.
  limitSeconds: 120,
};
const changing = {
  loading: '修改证件信息中...',
  failure: '修改失败，请稍后再试!',
};

/** What the server would need, told before it is asked. */
function lackOf({ Name, No }: PassportInfo, isNew: boolean) {
  if (!Name?.trim()) return '请输入中文姓名';
  return isNew || No?.trim() ? undefined : '请输入证件号';
}

/** Checks and completes what is known of a traveller and one certificate, and stores it. */
export function TravelerCertEditPage(props: Props) {
  const { navigator, Type, PassportInfo: given, onSaving, Refresh } = props;
  const [info, setInfo] = useState(given);
  const [saving] = useState(() => new Saving(given));
  const page = usePage();
  const isNew = Type === 1;
  const submit = useSubmit('保存证件信息', isNew ? adding : changing);
  const save = () => {
    const lack = lackOf(info, isNew);
    if (lack) return Toast.info(lack);
    // Without an answer, too, or with one that nobody waits for, the server may have stored it.
    return submit(
      () => {
        onSaving();
        return saving.run(info).finally(Refresh);
      },
      () => page?.pop(),
    );
  };
  return (
    <HostScreen title="编辑信息" navigator={navigator}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <CertificateFields
          info={info}
          onEdit={(change) => setInfo((before) => ({ ...before, ...change }))}
        />
        <Button type="primary" style={styles.button} onClick={() => void save()}>
          保存并提交
        </Button>
      </ScrollView>
    </HostScreen>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: SPACE.xl },
  button: { margin: SPACE.m },
});
