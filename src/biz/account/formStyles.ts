import { StyleSheet } from 'react-native';
import { SPACE } from '../../components/theme';
import { locale } from '../../i18n/locale';

/** The width of the labels, in characters. */
export const labelNumber = () => (locale.lang === 'EN' ? 7 : 5);

export const formStyles = StyleSheet.create({ button: { margin: SPACE.m } });
