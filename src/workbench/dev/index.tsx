/*
 * Shows the work tiles in the gallery with two buttons that turn recommendations on and off, by
 * way of the stored setting and the toShowPushInfo that the Workbench itself uses.
 */
import { observer } from 'mobx-react-lite';
import type { AreaExamples } from '@/components/dev/Examples';
import { StateButtons } from '@/components/dev/StateButtons';
import { Toast } from '@/components/Toast';
import { storage } from '@/globals';
import { shownWorkItems, toShowPushInfo } from '../recommendations';
import { TileCard, WorkTile } from '../Tiles';

/**
 * Calling it while drawing only builds the handler; nothing is saved before the press.
 */
const choose = (data: boolean) => () => {
  void storage.save({ key: 'OPENPUSH', data });
  void toShowPushInfo();
};

/**
 * Needs observer: shownWorkItems reads the observable setting during the render, and that alone
 * brings the tiles up to date.
 */
const WorkTiles = observer(() => (
  <>
    <StateButtons
      states={{ 要推荐: choose(true), 不要推荐: choose(false) }}
      onChoose={() => undefined}
    />
    <TileCard title="工作应用">
      {shownWorkItems().map((item) => (
        <WorkTile key={item.name} item={item} onPress={() => void Toast.info(item.name)} />
      ))}
    </TileCard>
  </>
));

export const examples: AreaExamples = {
  gallery: { 工作应用: [{ title: '随个性化推荐的开关而变', Example: WorkTiles }] },
};
