/** What an adviser can write on a poster. */
export interface TextSlot {
  /** Shown by the empty edit page. */
  hint: string;
  /** Where the chosen colour is kept; none of its own without. */
  color?: 'selectTitleColor' | 'selectSubtitleColor';
  /** Written from top to bottom. */
  isVertical?: boolean;
  isPrice?: boolean;
}

const PRICE: TextSlot = { hint: '只能录入数字，请输入5位数字以内', isPrice: true };

/** By the names under which the editor's store keeps the texts. */
export const textSlots = {
  title: { hint: '最多录入5个汉字' },
  subTitle: { hint: '最多录入12个汉字' },
  tp1CityText: { hint: '最多录入6个汉字', color: 'selectTitleColor' },
  tp2CityText: { hint: '最多录入10个汉字', color: 'selectTitleColor', isVertical: true },
  tp2DescriptionText: {
    hint: '最多录入10个汉字',
    color: 'selectSubtitleColor',
    isVertical: true,
  },
  tp2PriceText: PRICE,
  tp3CityText: { hint: '最多录入5个汉字', color: 'selectTitleColor' },
  tp3PriceText: PRICE,
  tp3DescriptionText: { hint: '最多录入60个汉字', color: 'selectSubtitleColor' },
} satisfies Record<string, TextSlot>;

export type TextName = keyof typeof textSlots;

/** What stands there until the adviser writes something. */
export const firstTexts: Record<TextName, string> = {
  title: '城市(可编辑)',
  subTitle: 'Velunor(可编辑)',
  tp1CityText: '标题(可编辑)',
  tp2CityText: '标\n题\n可\n编\n辑\n',
  tp2DescriptionText: '请输入描述',
  tp2PriceText: '价格(可编辑)',
  tp3CityText: '标题(可编辑)',
  tp3PriceText: '价格(可编辑)',
  tp3DescriptionText: '描述(可编辑)',
};
