/**
 * Plays the phone's system for the finished bundle: it keeps the drawn views as plain records in
 * `phone.roots`, answers what it is asked, and has network and clock from `outside`.
 */
globalThis.global = globalThis;
globalThis.HermesInternal = { hasPromise: () => true };
globalThis.RN$Bridgeless = true;
const callable = {};
// The app hands over a function that makes the module, not the module itself. It is called at each
// use, so an event can be sent only after the app has registered its emitter.
globalThis.RN$registerCallableModule = (name, make) => {
  callable[name] = make;
};
const emit = (name, data) => callable.RCTDeviceEventEmitter().emit(name, data);

/** A module that does nothing when it is asked for something else than this. */
const moduleWith = (own, otherwise = () => undefined) =>
  new Proxy(own, {
    // `await` looks for `then` on whatever it gets. If that were answered with a function that
    // does nothing, the promise would never settle.
    get: (target, name) =>
      name in target || typeof name !== 'string' || name === 'then' ? target[name] : otherwise,
  });

const size = { width: 360, height: 780 };
const display = { ...size, scale: 3, fontScale: 1 };
const frame = [0, 0, size.width, size.height];
/**
 * The keys serve twice: the app reads them as constants, and `showAlert` sends them back to say
 * which button was pressed.
 */
const ALERT_BUTTONS = { buttonNeutral: -3, buttonNegative: -2, buttonPositive: -1 };
const insets = { top: 48, bottom: 24, left: 0, right: 0 };
const constants = {
  PlatformConstants: {
    Version: 35,
    reactNativeVersion: { major: 0, minor: 86, patch: 0 },
  },
  DeviceInfo: { Dimensions: { window: display, screen: display } },
  StatusBarManager: { HEIGHT: insets.top },
  AppState: { initialAppState: 'active' },
  DialogManagerAndroid: {
    ...ALERT_BUTTONS,
    buttonClicked: 'buttonClicked',
    dismissed: 'dismissed',
  },
  RNCSafeAreaContext: {
    initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...size } },
  },
};

/**
 * The app's storage lives in memory, so each started phone begins with an empty one.
 */
const records = new Map();
const modules = {
  AppState: { getCurrentAppState: (answer) => answer({ app_state: 'active' }) },
  DialogManagerAndroid: { showAlert },
  IntentAndroid: { openURL: async () => undefined },
  ExceptionsManager: { reportException: ({ message }) => outside.fault(message) },
  ImageLoader: { getSize: async () => [320, 240], prefetchImage: async () => true },
  NativeAnimatedModule: {
    // Animations aren't played: each is reported as finished after 20 ms, so that what waits for
    // its end goes on.
    startAnimatingNode: (_id, _node, _config, done) =>
      setTimeout(() => done({ finished: true }), 20),
  },
  NativeReactNativeFeatureFlagsCxx: {},
  NativeMicrotasksCxx: { queueMicrotask: (work) => void Promise.resolve().then(work) },
  NativeDOMCxx: {
    linkRootNode: (tag, handle) => ({ tag, handle, props: {}, children: [] }),
    // Nothing is laid out here. A view measures as the whole screen, 360 by 780 from the corner,
    // whatever its style says.
    getBoundingClientRect: () => frame,
    // Compares tags, not records, because a changed view is a new record with the old tag.
    isConnected: ({ tag }) => all(phone.roots).some((one) => one.tag === tag),
    measure: (_view, answer) => answer(...frame, 0, 0),
    measureInWindow: (_view, answer) => answer(...frame),
  },
  PlatformLocalStorage: {
    // The answer takes an error first, then pairs in the order of the keys; a key that was never
    // stored comes back with null.
    multiGet: (keys, answer) =>
      answer(
        null,
        keys.map((key) => [key, records.get(key) ?? null]),
      ),
    multiSet(pairs, answer) {
      for (const pair of pairs) records.set(...pair);
      answer(null);
    },
    multiRemove(keys, answer) {
      for (const key of keys) records.delete(key);
      answer(null);
    },
    getAllKeys: (answer) => answer(null, [...records.keys()]),
  },
  RNCWebViewModule: {
    // The lock is the length of `asked` after the push, so it counts from 1: the first link has
    // lock 1 and stands at index 0.
    shouldStartLoadWithLockIdentifier: (mayLoad, lock) => mayLoad && arrive(...asked[lock - 1]),
  },
  WebSocketModule: {
    connect: (address, _protocols, _options, id) =>
      outside.network.connect(address, id, (name, event) =>
        emit(`websocket${name}`, { id, ...event }),
      ),
    send: (text, id) => outside.network.send(text, id),
    close: (_code, _reason, id) => outside.network.close(id),
  },
};
const made = {};
globalThis.__turboModuleProxy = (name) => {
  // Unknown modules of these names are reported as absent. Any other unknown name gets a module
  // whose methods do nothing.
  if (!modules[name] && !constants[name] && /Cxx$|^MyNativeModule$/.test(name)) return null;
  const getConstants = () => constants[name] ?? {};
  // Kept by name, so that asking again gives the same object.
  return (made[name] ??= moduleWith({ getConstants, ...modules[name] }));
};
globalThis.nativeModuleProxy = {};

// Views
const phone = { roots: [], drawings: 0, alert: undefined, fire: undefined };
globalThis.phone = phone;
const view = (tag, name, props, handle, children = []) => ({ tag, name, props, handle, children });
/**
 * Tag and handle stay the same in the copy, so events still reach the component and a search by
 * tag still finds the view. Properties that aren't given keep their old values.
 */
const changed = (old, props, children) =>
  view(old.tag, old.name, { ...old.props, ...props }, old.handle, children);
const all = (views) => views.flatMap((one) => [one, ...all(one.children)]);

const textView = (text) => view(0, 'RCTText', {}, null, [view(0, 'RCTRawText', { text })]);
/**
 * These buttons belong to the system and have no handle of the app; `phone.fire` calls their
 * `press` instead.
 */
const buttonView = (text, press) => ({
  ...view(0, 'Button', { role: 'button' }, null, [textView(text)]),
  press,
});

/** One at a time: the system closes an alert unanswered for the next. */
function showAlert(config, _fail, tell) {
  // The alert is cleared before the app hears of it, because the app may show the next one at
  // once, and clearing afterwards would wipe that out.
  const close = (...answer) => {
    phone.alert = undefined;
    phone.drawings++;
    tell(...answer);
  };
  phone.alert?.close();
  // Only buttons with a label in `config` appear, in the order neutral, negative, positive.
  // `closeAlerts` presses the last child, so the positive one wins where there is one.
  const buttons = Object.entries(ALERT_BUTTONS)
    .filter(([name]) => config[name])
    .map(([name, key]) => buttonView(config[name], () => close('buttonClicked', key)));
  const children = [textView(config.title), textView(config.message), ...buttons];
  phone.alert = { ...view(0, 'Alert', {}, null, children), close: () => close('dismissed') };
  phone.drawings++;
}

/** Web pages show their address, and as whom their server knows the app. */
function arrive(tag, url) {
  // Looks for the newest record of the page, as the one at hand may have been replaced by a copy;
  // a page that is gone gets no events.
  const page = all(phone.roots).find((one) => one.tag === tag);
  if (!page) return;
  page.props.text = `${url} ${page.props.userAgent}`;
  for (const type of ['topLoadingStart', 'topLoadingFinish']) phone.fire(page, type, { url });
}
const asked = [];
/** A web page wants to go on. The system asks for it without saying whether a frame does. */
phone.follow = ({ tag, props }, url) => {
  const lockIdentifier = asked.push([tag, url]);
  callable.RNCWebViewMessagingModule().onShouldStartLoadWithRequest({
    nativeEvent: { target: tag, url, title: '', loading: false, lockIdentifier },
    messagingModuleName: props.messagingModuleName,
  });
};

// Pictures and web pages are there as soon as they are drawn.
const loading = {
  RCTImageView: (one) =>
    phone.fire(one, 'topLoad', { source: { uri: '', width: 320, height: 240 } }),
  RNCWebView: ({ tag, props }) => arrive(tag, props.newSource?.uri ?? ''),
};
/**
 * Pictures and web pages created since the last loading; they wait here until their root is
 * complete.
 */
let fresh = [];
function load() {
  for (const one of fresh) loading[one.name](one);
  fresh = [];
}

globalThis.nativeFabricUIManager = moduleWith({
  createNode(tag, name, _root, props, handle) {
    const one = view(tag, name, props ?? {}, handle);
    if (loading[name]) fresh.push(one);
    return one;
  },
  // The list is copied because `appendChild` pushes into a view's own list; a shared one would
  // change the old view as well.
  cloneNodeWithNewChildren: (old, children = []) => changed(old, {}, [...children]),
  cloneNodeWithNewProps: (old, props) => changed(old, props, [...old.children]),
  // Without children of its own the new view gets them by `appendChild`.
  cloneNodeWithNewChildrenAndProps: (old, ...given) =>
    changed(old, given.at(-1), given.length > 1 ? [...given[0]] : []),
  createChildSet: () => [],
  appendChild(parent, child) {
    parent.children.push(child);
    return parent;
  },
  appendChildToSet: (set, child) => void set.push(child),
  // The new set replaces the whole tree. `whenStill` compares `drawings` to see whether the app is
  // still drawing.
  completeRoot(_root, set) {
    phone.roots = set;
    phone.drawings++;
    // Loading waits for a timer, so its events come after the app has finished this drawing, and
    // `arrive` can find the page in `phone.roots`.
    if (fresh.length) setTimeout(load);
  },
  dispatchCommand(target, command, [script]) {
    // From `location.assign("/orders"); true` it takes `"/orders"` with its quotes, which
    // `JSON.parse` removes. Other scripts don't match and are ignored.
    const [, address] = /^location\.assign\((.+)\); true$/.exec(script) ?? [];
    if (command === 'injectJavaScript' && address) phone.follow(target, JSON.parse(address));
  },
  // `phone.fire` exists only from here on: the app has to register its handler before anything can
  // be touched or loaded.
  registerEventHandler(handle) {
    phone.fire = (target, type, event) => {
      if (target.handle) handle(target.handle, type, event);
      else if (type === 'topTouchEnd') target.press();
    };
  },
});

// Expo
class EventEmitter {
  listeners = {};
  addListener(name, listener) {
    // In a set the same listener counts once, however often it is added.
    (this.listeners[name] ??= new Set()).add(listener);
    return { remove: () => this.removeListener(name, listener) };
  }
  removeListener = (name, listener) => void this.listeners[name]?.delete(listener);
  removeAllListeners = (name) => this.listeners[name]?.clear();
  emit = (name, ...values) => this.listeners[name]?.forEach((listener) => listener(...values));
}
class NativeModule extends EventEmitter {}
class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}
class FileOrFolder extends SharedObject {
  uri = 'file:///data/file';
  validatePath() {}
  create() {}
  listAsRecords = () => [];
}
class NativeResponse extends SharedObject {
  /**
   * Status, headers and content come from `answer`, which `NativeRequest.start` fills in; they can
   * be read only after that has finished.
   */
  get status() {
    return this.answer.status;
  }
  get _rawHeaders() {
    return this.answer.headers;
  }
  text = async () => this.answer.content.toString();
  /**
   * Copied, since a Node.js buffer may be a window into a larger block of memory: its own `buffer`
   * could hold more bytes than the answer.
   */
  arrayBuffer = async () => new Uint8Array(this.answer.content).buffer;
}
class NativeRequest extends SharedObject {
  constructor(response) {
    super();
    this.response = response;
  }
  /**
   * The result isn't returned but laid into the response that the app passed to the constructor. A
   * failed request rejects here.
   */
  async start(address, init, body) {
    this.response.answer = await outside.network.ask(address, init, body);
  }
  cancel() {}
}
class VideoPlayer extends SharedObject {
  duration = 60;
  constructor() {
    super();
    // Told through a timer, so that the app can add its listener after the constructor returns.
    setTimeout(() => this.emit('statusChange', { status: 'readyToPlay' }));
  }
  play() {}
  pause() {}
}
const expoModules = {
  ExpoApplication: {
    nativeApplicationVersion: '1.0.0',
    nativeBuildVersion: '1',
    androidId: 'abcdef0123456789',
  },
  ExpoNetwork: {
    getIpAddressAsync: async () => '192.168.1.2',
    getNetworkStateAsync: async () => ({ isConnected: true }),
  },
  ExpoFetchModule: { NativeRequest, NativeResponse },
  ExpoVideo: { VideoPlayer },
  FileSystem: { FileSystemFile: FileOrFolder, FileSystemDirectory: FileOrFolder },
};
const expoModule = (name) =>
  new Proxy(Object.assign(new NativeModule(), expoModules[name]), {
    get(target, key) {
      // What is missing is made up at first use and kept: a name such as `Player` becomes an empty
      // class, one such as `playAsync` a function that resolves to an empty object. Keeping it
      // means that a class stays the same one at each look.
      if (key in target || typeof key !== 'string' || key === 'then') return target[key];
      // Classes have names of their own kind.
      return (target[key] = /^[A-Z]/.test(key) ? class extends SharedObject {} : async () => ({}));
    },
  });
// Modules are likewise made when first asked for, so a package without an entry in `expoModules`
// still finds something to call.
globalThis.expo = {
  EventEmitter,
  NativeModule,
  SharedObject,
  SharedRef,
  getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  modules: new Proxy({}, { get: (made, name) => (made[name] ??= expoModule(name)) }),
};
