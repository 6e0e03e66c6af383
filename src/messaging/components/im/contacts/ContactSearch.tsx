import { Keyboard } from 'react-native';
import { AtSearchBar } from '../..';

interface Props {
  value: string;
  onChange: (text: string) => void;
  onCancel?: () => void;
}

/** Searches while the user types; its button ends the search. */
export const ContactSearch = ({ value, onChange, onCancel = () => onChange('') }: Props) => (
  <AtSearchBar
    value={value}
    actionName="取消"
    onChange={onChange}
    onActionClick={() => {
      onCancel();
      Keyboard.dismiss();
    }}
  />
);
