import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { globals } from '@/globals';
import { BaseComponent } from '@/i18n/BaseComponent';
import type { Navigator, NavRoute, ScreenComponent } from '@/navigation';
import { PageContext, type Page } from '@/navigation/Page';
import { NavBar } from './NavBar';

/** Pops a page, unless something else is on top by now: a double tap closes one page only. */
function close(route: NavRoute) {
  const navigator = globals.navigatorInstance;
  if (navigator?.top === route) navigator.pop();
}

/**
 * The base of the pages that slide up from below, and the way to open them from code that holds no
 * navigator.
 */
export class ModalBox<Props = object> extends BaseComponent<Props> {
  static unsafeAreaViewOptions = { backgroundColor: 'transparent' };
  static override contextType = PageContext;

  /** An instance that only opens an alert needs no properties. */
  constructor(props?: Props & { navigator: Navigator }) {
    super(props ?? ({} as Props & { navigator: Navigator }));
  }

  static init({ navigator }: { navigator: Navigator }) {
    globals.navigatorInstance = navigator;
  }

  static set(component: ScreenComponent, passProps?: Record<string, unknown>) {
    globals.navigatorInstance?.push({ type: 'Bottom', component, passProps });
  }

  override render(): ReactNode {
    return null;
  }

  /** The page's content, filling the whole page. */
  add(content: ReactNode) {
    return <View style={styles.fill}>{content}</View>;
  }

  remove = () => {
    const page = this.context as Page | null;
    if (page) close(page.route);
  };

  /** Shows a long text, or any element, below a title. */
  alert(component: ReactNode, title: string) {
    const route: NavRoute = { type: 'Bottom', component: ModalAlertPage };
    route.passProps = { title, component, remove: () => close(route) };
    globals.navigatorInstance?.push(route);
  }
}

interface AlertPageProps {
  title: string;
  component: ReactNode;
  remove: () => void;
}

export class ModalAlertPage extends ModalBox<AlertPageProps> {
  override render() {
    const { title, component, remove } = this.props;
    return this.add(
      <View style={[styles.fill, styles.page]}>
        <NavBar title={title} onLeftClick={remove} />
        <ScrollView style={styles.fill} contentContainerStyle={styles.content}>
          {component}
        </ScrollView>
      </View>,
    );
  }
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { backgroundColor: '#fff' },
  content: { padding: 10 },
});
