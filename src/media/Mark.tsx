/*
 * Draws an icon as a button of 44 by 40, and builds on it a mark with two states. Neither keeps
 * state: `isKept` comes from the caller, who hears of a press through `onPress`.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS } from '@/components/theme';

interface Props {
  label: string;
  icon: string;
  color?: string;
  onPress: () => void;
}

/**
 * The default colour also applies when `undefined` is passed, which `KeepMark` relies on while
 * nothing is kept.
 */
export const Mark = ({ label, icon, color = COLORS.textLight, onPress }: Props) => (
  <Press aria-label={label} style={styles.mark} onPress={onPress}>
    <Icon icon={icon} size={22} color={color} />
  </Press>
);

interface KeepProps {
  isKept: boolean;
  /** While it is kept. */
  color: string;
  onPress: () => void;
}

/** Keeps a film or a course among the adviser's own, or lets it go. */
export const KeepMark = ({ isKept, color, onPress }: KeepProps) => (
  <Mark
    label={isKept ? '取消收藏' : '收藏'}
    icon={isKept ? '0xe73c' : '0xe746'}
    color={isKept ? color : undefined}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  mark: { width: 44, height: 40, alignItems: 'center', justifyContent: 'center' },
});
