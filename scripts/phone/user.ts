import type { Phone, View } from './phone';

const all = (views: View[]): View[] => views.flatMap((view) => [view, ...all(view.children)]);

const alertOn = (phone: Phone) => {
  const alert = phone.alert();
  return alert ? all([alert]) : [];
};

/** The page on top, and whatever lies over it. */
export function shownOn(phone: Phone) {
  const views = all(phone.roots());
  const page = views.findLastIndex(({ name }) => name === 'RNSScreen');
  return [...views.slice(Math.max(0, page)), ...alertOn(phone)];
}

/** Nobody reaches what lies below an alert. */
const inReachOn = (phone: Phone) => (phone.alert() ? alertOn : shownOn)(phone);

/** Also what was typed into it. */
export const textOf = ({ props, children }: View): string =>
  (props.text ?? '') + children.map(textOf).join('');

const isText = ({ name }: View) => /^(RCTText|AndroidTextInput|RNCWebView)$/.test(name);
export const textsOn = (phone: Phone) => shownOn(phone).filter(isText).map(textOf);

type Name = string | RegExp;
const fits = (name: Name, text: string) =>
  typeof name === 'string' ? name === text : name.test(text);
/** Icons are letters of a font, which nobody reads. */
const ICONS = /\p{Private_Use}/gu;
const labelOf = (view: View) => view.props.accessibilityLabel ?? textOf(view).replace(ICONS, '');

/** Nobody presses sooner again; the app takes it for a double press. */
const PRESS_MS = 310;

/** What somebody does who holds the phone. Where names are alike he means the last of them. */
export function userOf(phone: Phone) {
  const find = async (what: Name, test: (view: View) => boolean, within = shownOn) => {
    const found = await phone.whenStill(() => within(phone).findLast(test));
    if (found) return found;
    throw new Error(`"${String(what)}" never shows. There is: ${textsOn(phone).join(', ')}`);
  };
  let pressed = 0;
  return {
    see: async (text: Name) =>
      textOf(await find(text, (view) => isText(view) && fits(text, textOf(view)))),
    async press(name: Name) {
      const isNamed = (one: View) =>
        /^(button|checkbox|tab)$/.test(one.props.role ?? '') && fits(name, labelOf(one));
      await new Promise((resolve) => setTimeout(resolve, pressed + PRESS_MS - Date.now()));
      const view = await find(name, isNamed, inReachOn);
      const touch = { target: view.tag, identifier: 0, pageX: 9, pageY: 9, timestamp: Date.now() };
      phone.fire(view, 'topTouchStart', { touches: [touch], changedTouches: [touch] });
      phone.fire(view, 'topTouchEnd', { touches: [], changedTouches: [touch] });
      pressed = Date.now();
    },
    async type(field: string, text: string) {
      const isField = (one: View) => one.name === 'AndroidTextInput' && labelOf(one) === field;
      phone.fire(await find(field, isField), 'topChange', { text, eventCount: 1 });
    },
    /** On a web page. */
    async follow(address: string) {
      phone.follow(await find('a web page', ({ name }) => name === 'RNCWebView'), address);
    },
  };
}
export type User = ReturnType<typeof userOf>;
