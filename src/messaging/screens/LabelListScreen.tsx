/*
 * Lists the tags and opens the editor; a call without a tagID passes '', which stands for a new
 * tag.
 */
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { useOpen } from '@/navigation';
import { LabelList } from '../components/im';

export function LabelListScreen({ navigator }: HostProps) {
  const open = useOpen(navigator);
  return (
    <HostScreen title="标签联系人" navigator={navigator}>
      <LabelList routesContactLabelEditor={(tagID = '') => open('LabelEditScreen', { tagID })} />
    </HostScreen>
  );
}
