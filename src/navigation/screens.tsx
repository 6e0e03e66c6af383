import { useEffect, useState, type ComponentType, type ReactNode } from 'react';
import { Guard } from '@/platform/Guard';
import type { Navigator } from './Navigator';
import type { ScreenComponent } from './routes';

/** Filled by the app's list of screens, so that a wrong name is a type error everywhere. */
export interface Screens {}
export type ScreenName = keyof Screens;

interface Markers {
  kind?: string;
  background?: string;
}

export interface ScreenEntry<Component = ScreenComponent> extends Markers {
  /** Absent while the screen is not built. */
  load?: () => Promise<Component>;
}

/** The first parameter, without a look at what comes back: screens may open each other. */
type PropsOf<Component> = Component extends (props: infer Props, ...rest: any[]) => any
  ? unknown extends Props
    ? object
    : Props
  : any;
type EntryOf<Name extends ScreenName> = Screens[Name];
export type ScreenProps<Name extends ScreenName> =
  EntryOf<Name> extends ScreenEntry<infer Component> ? PropsOf<Component> : any;

/**
 * The screens of one area, which load together: whatever two modules share that load by themselves,
 * the bundler adds to a script that the first of them has to wait for.
 */
export const areaScreens = <Module, Name extends keyof Module & string>(
  load: () => Promise<Module>,
  names: readonly Name[],
  markers: Partial<Record<Name, Markers>> = {},
) =>
  Object.fromEntries(
    names.map((name) => [name, { ...markers[name], load: async () => (await load())[name] }]),
  ) as { [Screen in Name]: ScreenEntry<Module[Screen]> };

/** What shows in place of a screen that is not there (yet). */
interface StandIns {
  Loading: ComponentType;
  Failed: ComponentType<{ navigator?: Navigator; onRetry: () => void; broken?: boolean }>;
  Missing: ComponentType<{ navigator?: Navigator }>;
}

let entries: Partial<Record<string, ScreenEntry>> = {};
let standIns: StandIns | undefined;
const components = new Map<string, ScreenComponent>();
/** Those whose code is there. */
const loaded = new Map<string, ScreenComponent>();

export function registerScreens(list: Record<string, ScreenEntry>, views: StandIns) {
  entries = list;
  standIns = views;
}

interface GuardProps {
  navigator: Navigator;
  children: ReactNode;
}

/** A screen that breaks while it draws takes no other with it. */
export const ScreenGuard = ({ navigator, children }: GuardProps) => (
  <Guard
    instead={(retry) =>
      standIns && <standIns.Failed broken navigator={navigator} onRetry={retry} />
    }
  >
    {children}
  </Guard>
);

export const registeredScreens = () => Object.keys(entries) as ScreenName[];

/** A screen by its name: its code loads when it is first shown. */
export function screen<Name extends ScreenName>(name: Name): ScreenComponent<ScreenProps<Name>> {
  const known = components.get(name);
  if (known) return known;
  const { kind, background } = entries[name] ?? {};
  const component: ScreenComponent = screenHost(name);
  if (kind) component.getType = () => kind;
  if (background) component.unsafeAreaViewOptions = { backgroundColor: background };
  components.set(name, component);
  return component;
}

/** Loads a screen's code before anybody opens it: then it shows at once. */
export async function prepareScreen(name: string) {
  const component = loaded.get(name) ?? (await entries[name]?.load?.());
  if (component) loaded.set(name, component);
}

function screenHost(name: string): ScreenComponent {
  return function ScreenHost(props: { navigator?: Navigator }) {
    const Loaded = loaded.get(name);
    const [failed, setFailed] = useState(false);
    const [, setReady] = useState(!!Loaded);
    const load = entries[name]?.load;
    useEffect(() => {
      if (loaded.has(name) || failed || !load) return;
      let open = true;
      prepareScreen(name).then(
        () => open && setReady(true),
        () => open && setFailed(true),
      );
      return () => {
        open = false;
      };
    }, [failed, load]);

    if (Loaded) return <Loaded {...props} />;
    if (!standIns) return null;
    const { Loading, Failed, Missing } = standIns;
    if (!load) return <Missing {...props} />;
    if (failed) return <Failed navigator={props.navigator} onRetry={() => setFailed(false)} />;
    return <Loading />;
  };
}
