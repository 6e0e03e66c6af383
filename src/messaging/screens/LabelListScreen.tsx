import { LabelList } from '../components/im';
import { HostScreen, type HostProps } from '../../components/HostScreen';
import { useOpen } from '../../navigation';

export function LabelListScreen({ navigator }: HostProps) {
  const open = useOpen(navigator);
  return (
    <HostScreen title="标签联系人" navigator={navigator}>
      <LabelList routesContactLabelEditor={(tagID = '') => open('LabelEditScreen', { tagID })} />
    </HostScreen>
  );
}
