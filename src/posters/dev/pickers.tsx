/*
 * Lets the material picker and the article and trip picker be tried by hand. Each button opens a
 * picker with `take` as its callback, and what the picker hands over is shortened to text and
 * added to the list below the buttons. That list is state of `Choices`, so it lasts only as long
 * as the component stays mounted. Two more examples show the empty view, once with its defaults
 * and once with its own color and sizes.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/Button';
import type { AreaExamples } from '@/components/dev/Examples';
import { usePage, useOpen } from '@/navigation';
import { Text } from '@/platform/Text';
import { PosterEmptyView } from '../PosterEmptyView';
import type { MaterialLabelInfo } from '../records';

/**
 * The entry for everything has null as its LabelID. The season group reuses it with SourceTypeID 3
 * in place of 1.
 */
const all = { ID: 0, SourceTypeID: 1, LabelID: null, LabelName: '全部' };

/** Some of the demo agency's labels. */
const LabelInfoResult: MaterialLabelInfo = {
  LabelTypeInfos: [
    {
      ID: 1,
      LabelTypeID: 11,
      LabelTypeName: '目的地',
      LabelInfos: [
        all,
        { ID: 101, SourceTypeID: 1, LabelID: 1001, LabelName: '国内' },
        { ID: 102, SourceTypeID: 1, LabelID: 1002, LabelName: '亚洲' },
        { DistrictName: '海南' },
        { DistrictName: '马尔代夫' },
      ],
    },
    { ID: 3, LabelTypeID: 13, LabelTypeName: '季节', LabelInfos: [{ ...all, SourceTypeID: 3 }] },
  ],
};

/**
 * The replacer also visits nested values, so a long string at whatever depth is cut to 80
 * characters while the shape of the choice stays readable.
 */
const inShort = (choice: object) =>
  JSON.stringify(choice, (_, value: unknown) =>
    typeof value === 'string' ? value.slice(0, 80) : value,
  );

/** Opens the pickers as the editors do, and tells what each of them handed over. */
function Choices() {
  const open = useOpen(usePage()!.navigator);
  const [choices, setChoices] = useState<string[]>([]);
  // The updater form adds to the latest list, so a callback that was made in an earlier render
  // drops no choice.
  const take = (choice: object) => setChoices((earlier) => [...earlier, inShort(choice)]);
  const openMaterials = (labels: MaterialLabelInfo) =>
    open('MaterialPickerPage', { LabelInfoResult: labels, getPicture: take });
  const openPages = (type: 'Article' | 'Trip') =>
    open('ArticleTripPickerPage', { type, GetQRCode: take });
  return (
    <View style={{ gap: 10 }}>
      <Button onClick={() => openMaterials(LabelInfoResult)}>选择素材</Button>
      <Button onClick={() => openMaterials({})}>没有素材标签</Button>
      <Button onClick={() => openPages('Article')}>选择文章</Button>
      <Button onClick={() => openPages('Trip')}>选择旅行方案</Button>
      {choices.map((choice, index) => (
        <Text key={index} numberOfLines={3} testID="choice">
          {choice}
        </Text>
      ))}
    </View>
  );
}

export const pickers: AreaExamples = {
  gallery: {
    '素材、文章与方案': [
      { title: '选择后回到这里', Example: Choices },
      { title: '没有内容', Example: () => <PosterEmptyView icon="0xe653" title="还没有文章" /> },
      {
        title: '没有内容，另一种颜色和大小',
        Example: () => (
          <PosterEmptyView
            icon="0xe653"
            title="还没有方案"
            color="#159e7d"
            size={40}
            fontSize={13}
            marginTop={4}
          />
        ),
      },
    ],
  },
  properties: {
    MaterialPickerPage: { LabelInfoResult },
    ArticleTripPickerPage: { type: 'Article' },
  },
};
