/*
 * Draws a card with a heading and lays whatever children it is given below it, with the same
 * medium gap between the heading and each child.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from '@/components/Card';
import { CardHead } from '@/components/form/FormCard';
import { SPACE } from '@/components/theme';

interface Props {
  title: string;
  children: ReactNode;
}

/** Choices under a heading. */
export const Block = ({ title, children }: Props) => (
  <Card style={styles.block}>
    <CardHead title={title} />
    {children}
  </Card>
);

const styles = StyleSheet.create({ block: { gap: SPACE.m } });
