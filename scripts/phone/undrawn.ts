import type { View } from './phone';

type Font = Pick<View['props'], 'fontFamily' | 'fontWeight' | 'fontStyle'>;

const isText = (name: string) => /^(RCT(Virtual|Selectable)?Text|AndroidTextInput)$/.test(name);
const iconIn = (text: string) => /\p{Private_Use}/u.exec(text)?.[0]?.codePointAt(0);
/** Android looks for a file of its own for these, and then takes any font. */
const isVaried = ({ fontWeight, fontStyle }: Font) =>
  /^(bold|[789]00)$/.test(String(fontWeight)) || fontStyle === 'italic';

/** Finds what the phone can't draw: texts that stand in no text, and icons without the icons' font. */
export function undrawnIn(views: View[], font?: Font): string[] {
  return views.flatMap(({ name, props, children }) => {
    if (name !== 'RCTRawText')
      return undrawnIn(children, isText(name) ? { ...font, ...props } : undefined);
    const text = props.text ?? '';
    if (!font) return [`"${text}" stands in no text`];
    const icon = iconIn(text);
    const isDrawn = !icon || (font.fontFamily === 'iconfont' && !isVaried(font));
    return isDrawn ? [] : [`The icon 0x${icon.toString(16)} loses its font`];
  });
}
