/*
 * Adds a gallery example with one button for each pair of layout and frame in `layouts`; a press
 * opens PosterVideoPage with that pair.
 */
import { View } from 'react-native';
import { Button } from '@/components/Button';
import type { AreaExamples } from '@/components/dev/Examples';
import { useOpen, usePage } from '@/navigation';
import type { LayoutName } from '../films/layouts';

/** The layouts that advisers are not offered, each with the frames that look different in it. */
const layouts: [title: string, layout: LayoutName, frames: number[]][] = [
  ['三段文字', 'fourth', [3]],
  ['无文字', 'country', [5, 6]],
  ['横版', 'horizontal', [0, 1, 4]],
  ['短视频', 'short', [0]],
  ['由手机绘制', 'short', [-1]],
];

/**
 * Two rows share the layout `short`, so the key of a button joins layout and frame: `short0` and
 * `short-1` stay distinct. `usePage()!` requires that this is rendered within a page.
 */
function Layouts() {
  const open = useOpen(usePage()!.navigator);
  return (
    <View style={{ gap: 10 }}>
      {layouts.flatMap(([title, layout, frames]) =>
        frames.map((selectIndex) => (
          <Button
            key={`${layout}${selectIndex}`}
            onClick={() => open('PosterVideoPage', { selectIndex, layout })}
          >
            {`${title} ${selectIndex}`}
          </Button>
        )),
      )}
    </View>
  );
}

export const videos: AreaExamples = {
  gallery: { 海报视频: [{ title: '其他版式', Example: Layouts }] },
  properties: { PosterVideoPage: { selectIndex: 0 } },
};
