/*
 * Shows prices, tags and star ratings in their variants, side by side on one wrapping line. The
 * entries are fixed, and the tags are generated from the tones that the tag component exports.
 */
import { View } from 'react-native';
import type { Example } from '@/components/dev/Examples';
import { COLORS, SPACE, theme } from '@/components/theme';
import { Price } from '../show/Price';
import { StarRating } from '../show/StarRating';
import { Tag, tones, type Tone } from '../show/Tag';

/**
 * Without "as const" the values would widen to string, and the style type wouldn't accept them.
 */
const line = {
  padding: SPACE.m,
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'baseline',
  gap: SPACE.m,
  backgroundColor: '#fff',
} as const;

/**
 * Typed by tone, so a tone added to the type doesn't compile until it has a label here.
 */
const names: Record<Tone, string> = {
  good: '航司直连',
  attention: '仅剩3张',
  wrong: '违反政策',
  over: '旧',
};

export const words: Example[] = [
  {
    title: '价格：最后要付的、起价、平常的、优惠、有小数的、还不知道的',
    // In floating point 0.1 + 0.2 is 0.30000000000000004, so this price shows whether the amount
    // gets rounded. The last one has no amount at all.
    Example: () => (
      <View style={line}>
        <Price amount={5990} size={24} />
        <Price amount={640} size={22} suffix="起" />
        <Price amount={800} color={COLORS.textBase} />
        <Price amount={-30} size={16} color={theme.color.brandTap} />
        <Price amount={0.1 + 0.2} />
        <Price amount={1234567.89} />
        <Price />
      </View>
    ),
  },
  ...[false, true].map((filled) => ({
    title: filled ? '标签：是什么' : '标签：怎么样',
    // Object.keys gives plain strings, hence the cast back to tones.
    Example: () => (
      <View style={line}>
        {(Object.keys(tones) as Tone[]).map((tone) => (
          <Tag key={tone} tone={tone} filled={filled}>
            {names[tone]}
          </Tag>
        ))}
      </View>
    ),
  })),
  {
    title: '星级：3.5、4；评分：3.5、4',
    // Two types by two values make four ratings; the key joins both.
    Example: () => (
      <View style={line}>
        {['', 'grade'].map((type) =>
          [3.5, 4].map((stars) => <StarRating key={type + stars} type={type} starNumber={stars} />),
        )}
      </View>
    ),
  },
];
