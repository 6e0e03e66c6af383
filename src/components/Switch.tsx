/*
 * Draws a track with a thumb that slides when `isOn` changes. A press changes nothing here: it
 * hands the opposite state to `onChange`, and the thumb moves once the owner passes that state
 * back in. An owner that refuses leaves the switch as it was.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { nativeDriver } from '@/platform/nativeDriver';
import { PressBox } from './PressBox';
import { COLORS } from './theme';

interface Props {
  label?: string;
  color?: string;
  isOn: boolean;
  disabled?: boolean;
  onChange: (isOn: boolean) => void;
}

/**
 * What the track leaves to the thumb: 50 wide, less 2 of padding on both sides and the thumb's 26.
 */
const TRAVEL = 20;

/** Shows what its owner holds, and asks for the other state. */
export function Switch({ label, color = COLORS.primary, isOn, disabled, onChange }: Props) {
  // Made once and kept across redraws; it starts at the current state, so a switch that is on does
  // not slide there when it first appears.
  const [position] = useState(() => new Animated.Value(isOn ? TRAVEL : 0));
  useEffect(() => {
    Animated.timing(position, {
      toValue: isOn ? TRAVEL : 0,
      duration: 150,
      useNativeDriver: nativeDriver,
    }).start();
  }, [isOn, position]);
  return (
    <PressBox
      role="switch"
      aria-label={label}
      aria-checked={isOn}
      disabled={disabled}
      hitSlop={8}
      onPress={() => onChange(!isOn)}
      style={[styles.track, isOn && { backgroundColor: color }, disabled && styles.disabled]}
    >
      <Animated.View style={[styles.thumb, { transform: [{ translateX: position }] }]} />
    </PressBox>
  );
}

const styles = StyleSheet.create({
  track: { width: 50, height: 30, padding: 2, borderRadius: 15, backgroundColor: '#dcdcdc' },
  thumb: {
    width: 26,
    height: 26,
    borderRadius: 13,
    backgroundColor: '#fff',
    boxShadow: '0 1px 3px rgba(0,0,0,0.25)',
  },
  disabled: { opacity: 0.5 },
});
