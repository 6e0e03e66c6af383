import { Icon } from '@/components/Icon';
import { ACCENT } from '../colors';

/** A glyph: a picture could not be loaded just when the network has failed. */
export const FailureMark = () => <Icon icon="0xf001" size={20} color={ACCENT} />;
