import { observer } from 'mobx-react-lite';
import { NavBar, type NavBarProps } from '@/components/NavBar';
import { locale } from '@/i18n/locale';

interface Props extends Pick<NavBarProps, 'title' | 'titleStyle'> {
  onCancel: () => void;
  onConfirm: () => void;
}

/** The green top of a sheet on which something is settled for a booking. */
export const SheetBar = observer(({ onCancel, onConfirm, ...title }: Props) => (
  <NavBar
    {...title}
    onlyBar
    leftText={locale.cancel}
    rightText={locale.confirm}
    onLeftClick={onCancel}
    onRightClick={onConfirm}
  />
));
