import { HostScreen, useOpen, type HostProps } from './HostScreen';
import { LabelList } from './views';

export function LabelListScreen({ navigator }: HostProps) {
  const open = useOpen(navigator);
  return (
    <HostScreen title="标签联系人" navigator={navigator}>
      <LabelList
        navigator={navigator}
        routesContactLabelEditor={(tagID: number | '' = '') => open('LabelEditScreen', { tagID })}
      />
    </HostScreen>
  );
}
