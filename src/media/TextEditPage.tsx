import { HostScreen, type HostProps } from '../components/HostScreen';
import { StateView } from '../components/StateView';

interface Props extends HostProps {
  title?: string;
  /** Shown while the box is empty; `posterPlaceholder` goes before. */
  placeholder?: string;
  posterPlaceholder?: string;
  defaultValue?: string | null;
  isShowColorBoard?: boolean;
  /** Takes blanks and line breaks out of the text that the page begins with. */
  isNeedDeleteLine?: boolean;
  /** The colour comes with the board: 'Normal' when none was chosen. */
  getDetail?: (text: string, color?: string) => void;
}

export const TextEditPage = ({ navigator }: Props) => (
  <HostScreen navigator={navigator}>
    <StateView state="unbuilt" />
  </HostScreen>
);
