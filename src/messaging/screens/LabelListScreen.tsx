import { LabelList } from '../components/im';
import { HostScreen, useOpen, type HostProps } from './HostScreen';

export function LabelListScreen({ navigator }: HostProps) {
  const open = useOpen(navigator);
  return (
    <HostScreen title="标签联系人" navigator={navigator}>
      <LabelList routesContactLabelEditor={(tagID = '') => open('LabelEditScreen', { tagID })} />
    </HostScreen>
  );
}
