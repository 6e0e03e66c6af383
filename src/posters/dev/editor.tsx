/*
 * Renders a filled-in poster for each editor template in the gallery of examples. `samplePoster`
 * builds a store with staff, background and texts, and `Sample` puts it into an EditorContext
 * whose actions do nothing, so the poster can be drawn without the editor's page. The QR code
 * follows once its request has answered.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AreaExamples } from '@/components/dev/Examples';
import { adviserQRCode } from '../adviserQRCode';
import { EditedPoster } from '../editor/EditedPoster';
import { EditorContext } from '../editor/EditorContext';
import { PosterEditStore } from '../editor/PosterEditStore';
import { templates } from '../editor/templates';
import { vertical } from '../editor/texts';
import { FileType } from '../records';

/** For each template a picture of the agency's library, and what it shows. */
const views = `
HKT 普吉岛 阳光沙滩，说走就走
SYX 三亚 椰风海韵，一家人的假期
MLE 马尔代夫 一岛一酒店
DPS 巴厘岛 -
JTR 圣托里尼 -
PAR 巴黎 -
TYO 东京 -
KWL 桂林 -
ROM 罗马 -
KEF 雷克雅未克 -
LJG 丽江 -
XMN 厦门 听海的城市
DXB 迪拜 -
ZRH 苏黎世 -
SIN 新加坡 -
SYD 悉尼 -
LXA 拉萨 -
OSA 大阪 -`
  .trim()
  .split('\n')
  .map((line) => line.split(' '));

function samplePoster(index: number) {
  // Rows are split at spaces, so no part may contain one: `XMN 厦门 听海的城市` gives the picture
  // `library/XMN-1.jpg`, the title 厦门 and the subtitle after it. The index comes from `templates`,
  // so each template needs a row here; without one the destructuring throws.
  const [view = '', place = '', subTitle = ''] = views[index]!;
  const poster = new PosterEditStore(index);
  poster.staff = { UserCode: 'sample', StaffName: '旅行顾问', WorkPhone: '020-88880000' };
  poster.setBackground({ FileTypeID: FileType.picture, FilePath: `library/${view}-1.jpg` });
  poster.texts = {
    title: place,
    subTitle,
    tp1CityText: `${place}5日`,
    tp2CityText: vertical(`${place}亲子游`),
    tp2DescriptionText: '直飞往返四晚海景酒店含早餐与接送机',
    tp2PriceText: '3999',
    tp3CityText: place,
    tp3PriceText: '12999',
    tp3DescriptionText: '水上飞机接驳，四晚沙滩屋\n全程中文管家',
  };
  return poster;
}

/** A finished poster with nobody's name on it: the chooser's pictures are taken from here. */
function Sample({ index }: { index: number }) {
  // The function form builds the store on the first render only, so the code chosen in the effect
  // lands in the store that is shown.
  const [store] = useState(() => samplePoster(index));
  useEffect(() => {
    void adviserQRCode('sample').then((code) => code && store.code.choose(code));
  }, [store]);
  const nothing = () => undefined;
  const sample = { store, _choosePhoto: nothing, PreviewPoster: nothing, edit: nothing };
  return (
    <View testID={`poster-template-${index}`} style={styles.poster}>
      <EditorContext value={sample}>
        <EditedPoster />
      </EditorContext>
    </View>
  );
}

export const editor: AreaExamples = {
  gallery: {
    海报模板: templates.map((_, index) => ({
      title: `模板${index}`,
      Example: () => <Sample index={index} />,
    })),
  },
  properties: { PosterTemplatePage: { type: 'Image' }, PosterEditPage: { selectIndex: 0 } },
};

const styles = StyleSheet.create({ poster: { alignSelf: 'center' } });
