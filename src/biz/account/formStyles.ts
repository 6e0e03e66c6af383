import { StyleSheet } from 'react-native';
import { SPACE } from '../../components/theme';

/** The width of the labels, in characters. */
export const LABEL = 6;

export const formStyles = StyleSheet.create({ button: { margin: SPACE.m } });
