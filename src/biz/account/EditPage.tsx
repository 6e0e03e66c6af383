import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { InputItem } from '@/components/input';
import { List } from '@/components/list';
import { SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';

interface Props extends HostProps {
  title: string;
  /** The rows to fill. */
  children: ReactNode;
  saveText?: string;
  onSave: () => void;
}

/** A page for one change of the employee's record. */
export const EditPage = ({ navigator, title, children, saveText, onSave }: Props) => (
  <HostScreen title={title} navigator={navigator}>
    <List>{children}</List>
    <Button type="primary" style={styles.button} onClick={onSave}>
      {saveText ?? locale.finish}
    </Button>
  </HostScreen>
);

/** The width of the rows' labels, in characters. */
export const labelNumber = () => (locale.lang === 'EN' ? 7 : 5);

interface NumberProps {
  label: string;
  placeholder: string;
  value: string;
  onChange: (value: string) => void;
}

/** The last row: the number of a card. */
export const NumberRow = ({ label, ...props }: NumberProps) => (
  <InputItem last type="document" labelNumber={labelNumber()} {...props}>
    {`${label}:`}
  </InputItem>
);

const styles = StyleSheet.create({ button: { margin: SPACE.m } });
