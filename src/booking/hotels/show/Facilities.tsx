import { View } from 'react-native';
import { COLORS } from '@/components/theme';
import { Text } from '@/platform/Text';
import type { HotelSummary } from '../hotels';

/** In the order in which they show. */
const kinds = [
  { id: 1, glyph: '\ue69f', name: '无线网络' },
  { id: 3, glyph: '\ue651', name: '餐厅' },
  { id: 2, glyph: '\ue69e', name: '停车场' },
] as const;

interface Props {
  list?: HotelSummary['FacilityList'];
  size?: number;
}

/** What a hotel has, as icons. They are one text: each row of a long list has some. */
export const Facilities = ({ list = [], size = 14 }: Props) => {
  const shown = kinds.filter(({ id }) => list.some(({ FacilityID }) => FacilityID === id));
  if (!shown.length) return null;
  return (
    <View role="img" aria-label={shown.map(({ name }) => name).join('、')}>
      <Text
        aria-hidden
        style={{
          fontFamily: 'iconfont',
          fontSize: size,
          lineHeight: size + 4,
          letterSpacing: 6,
          color: COLORS.textSecondary,
        }}
      >
        {shown.map(({ glyph }) => glyph)}
      </Text>
    </View>
  );
};
