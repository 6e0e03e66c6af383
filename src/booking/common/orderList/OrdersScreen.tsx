import { observer } from 'mobx-react-lite';
import { useState, type ComponentProps, type ReactNode } from 'react';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { FilterSheet } from './FilterSheet';

interface Props extends HostProps, Omit<ComponentProps<typeof FilterSheet>, 'visible' | 'onClose'> {
  title: string;
  /** What shows is only what was looked for. */
  isSearched?: boolean;
  children: ReactNode;
}

/** A page of orders, with the way to look for some of them. */
export const OrdersScreen = observer((props: Props) => {
  const { title, navigator, isSearched, children, ...filter } = props;
  const [isFiltering, setIsFiltering] = useState(false);
  return (
    <HostScreen
      title={title}
      navigator={navigator}
      rightIcon="0xe675"
      rightLabel={filter.texts.screen}
      rightDot={isSearched}
      onRightClick={() => setIsFiltering(true)}
    >
      {children}
      <FilterSheet {...filter} visible={isFiltering} onClose={() => setIsFiltering(false)} />
    </HostScreen>
  );
});
