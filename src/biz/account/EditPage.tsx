/*
 * Frames a form for one change: a titled screen, the given rows in a card, and a save button
 * below. It holds no state; the page that uses it keeps the values.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { FormCard } from '@/components/form/FormCard';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';

interface Props extends HostProps {
  title: string;
  /** The rows to fill. */
  children: ReactNode;
  /**
   * Without it the button reads locale.finish.
   */
  saveText?: string;
  /**
   * Runs at each press, so any check of the values belongs in here.
   */
  onSave: () => void;
}

/** A page for one change of the employee's record. */
export const EditPage = ({ navigator, title, children, saveText, onSave }: Props) => (
  <HostScreen title={title} navigator={navigator}>
    <FormCard>{children}</FormCard>
    <Button type="primary" style={styles.button} onClick={onSave}>
      {saveText ?? locale.finish}
    </Button>
  </HostScreen>
);

const styles = StyleSheet.create({ button: { margin: SPACE.m } });
