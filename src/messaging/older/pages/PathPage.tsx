import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { startOwnMessaging } from '../ownMessaging';
import { imPageStyles } from './imPageStyles';
import { pageAt } from './pages';
import { startRouting, stopAfterLast } from './PathRouter';

interface Props extends HostProps {
  /** As of `pagePaths`. */
  path: string;
}

/** A view of messaging on a page that is found by its path, which also holds what it shows. */
export function PathPage({ navigator, path }: Props) {
  // Before anything is drawn: a page's own bar asks whether there is a way back.
  useState(() => startRouting(navigator));
  const [page] = useState(() => pageAt(path));
  const { Content, query, navigationStyle } = page;
  const [title, setTitle] = useState(page.title);
  useEffect(() => {
    void startOwnMessaging();
    return stopAfterLast;
  }, []);

  const content = <Content query={query} title={title} setTitle={setTitle} navigator={navigator} />;
  if (navigationStyle === 'custom') return <View style={imPageStyles.container}>{content}</View>;
  return (
    <HostScreen title={title} navigator={navigator}>
      {content}
    </HostScreen>
  );
}
