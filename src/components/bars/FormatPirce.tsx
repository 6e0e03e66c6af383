/*
 * Makes the element for a price by a plain function call, and settles for other files too which
 * prices count as missing.
 */
import type { ReactElement } from 'react';
import { Text } from '@/platform/Text';
import { COLORS } from '../theme';

export type Price = number | string | null | undefined;

/**
 * 0 is a price and is shown as one.
 */
const isMissing = (price: Price) => price === '' || price == null || Number.isNaN(price);

/** A price with its small sign and suffix; "--" where there is none. */
export function FormatPirce(
  price: Price,
  symbol?: string | null,
  size: number | null = 16,
  color?: string | null,
  suffix?: string | null,
): ReactElement {
  // The default of 16 holds only for undefined; null and 0 give 18.
  const fontSize = size || 18;
  const small = { fontSize: fontSize * 0.6 };
  const style = { fontSize, color: color || COLORS.secondary };
  if (isMissing(price)) return <Text style={style}>--</Text>;

  // A text such as "¥5" brings its sign along, so `symbol` is left out.
  const hasOwnSign = typeof price === 'string' && price.includes('¥');
  return (
    <Text numberOfLines={1} style={style}>
      {!hasOwnSign && <Text style={small}>{symbol || '￥'}</Text>}
      {price}
      {!!suffix && (
        <>
          <Text style={{ fontSize: 2 }}>{EM_SPACE}</Text>
          <Text style={small}>{suffix}</Text>
        </>
      )}
    </Text>
  );
}

/** As wide as its letters are high. */
const EM_SPACE = '\u2003';
