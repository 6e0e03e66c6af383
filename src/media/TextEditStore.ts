import { makeAutoObservable } from 'mobx';

/**
 * The colours that a text can get, with what screen readers call them. The light ones could not be
 * read on white.
 */
export const colorArray = [
  { color: '#EC2914', name: '朱红', isLight: false },
  { color: '#BFF232', name: '黄绿', isLight: true },
  { color: '#000000', name: '黑色', isLight: false },
  { color: '#FFFFFF', name: '白色', isLight: true },
  { color: '#FF2020', name: '红色', isLight: false },
  { color: '#33CDFF', name: '天蓝', isLight: true },
  { color: '#04F431', name: '绿色', isLight: true },
  { color: '#BEF404', name: '嫩绿', isLight: true },
  { color: '#FFF43C', name: '黄色', isLight: true },
  { color: '#FF7633', name: '橙色', isLight: false },
];

export const withoutBlanks = (text: string) => text.replace(/\s/g, '');

/** A text and its colour while they are edited. */
export class TextEditStore {
  selectColor = '#000000';
  /** Nobody has to choose a colour: the text keeps the one that it has. */
  isTapColor = false;

  constructor(public defaultValue: string) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** What the opener gets to know of the colour. */
  get chosenColor() {
    return this.isTapColor ? this.selectColor : 'Normal';
  }

  get isLight() {
    return colorArray.some(({ color, isLight }) => isLight && color === this.selectColor);
  }

  edit(text: string) {
    this.defaultValue = text;
  }

  choose(color: string) {
    this.isTapColor = true;
    this.selectColor = color;
  }
}
