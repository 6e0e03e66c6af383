import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { RetryLine } from '@/components/RetryLine';
import { Block } from './Block';
import { Pill, pills } from './Pill';
import type { VideoUploadStore } from './VideoUploadStore';

/** The labels under which the film is to be found. */
export const Labels = observer(({ store }: { store: VideoUploadStore }) => (
  <Block title="添加标签">
    {store.hotLabels.failure && (
      <RetryLine message={store.hotLabels.failure} onRetry={store.load} />
    )}
    <View style={pills}>
      {store.tabs.map(({ LabelID, LabelName }) => (
        <Pill
          key={LabelID}
          role="checkbox"
          text={LabelName}
          isChosen={store.labelIDs.includes(LabelID)}
          onPress={() => store.toggleLabel(LabelID)}
        />
      ))}
    </View>
  </Block>
));
