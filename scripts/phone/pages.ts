import type { Phone } from './phone';
import { shownOn, textsOn } from './user';

/** The first two are there already; what the last one leads to is opened without it. */
const LEFT_OUT = /^(Index|Login|DevPage)$/;
const FAILED = /页面出错了|无法连接到网络|加载失败|没有找到这个订单|^参数 /;

const isSpinner = ({ name }: { name: string }) => name === 'AndroidProgressBar';

/** Opens a page, and fails when that has no end. */
async function open(phone: Phone, route: object, isThere = () => true) {
  phone.app.globals.navigatorInstance!.push(route as never);
  if (!(await phone.whenStill(isThere))) throw new Error('It goes on waiting.');
}

/** Fails, too, when the screen doesn't come to show what it should. */
async function openScreen(phone: Phone, route: object) {
  await open(phone, route, () => !shownOn(phone).some(isSpinner));
  const failure = textsOn(phone).find((text) => FAILED.test(text));
  if (failure) throw new Error(failure);
}

/** Everything that the developer's page has: all screens that are registered, and all controls. */
export async function pagesOf(phone: Phone) {
  const { areas, Examples, registeredScreens, screen } = phone.app;
  const loaded = await Promise.all(Object.values(areas).map(async ({ load }) => load?.()));
  const examples = loaded.flatMap((one) => one?.examples ?? []);

  const properties = new Map(examples.flatMap((one) => Object.entries(one.properties ?? {})));
  const screens = registeredScreens()
    .filter((name) => !LEFT_OUT.test(name))
    .map((name) => {
      const route = { name, component: screen(name), passProps: properties.get(name) };
      return [name, () => openScreen(phone, route)] as const;
    });
  const controls = examples
    .flatMap(({ gallery = {} }) => Object.entries(gallery))
    // Some of them wait, and some tell of a failure: that is what they are to show.
    .map(([name, list]) => {
      const route = { component: () => Examples({ list }) };
      return [name, () => open(phone, route)] as const;
    });
  return [...screens, ...controls];
}
