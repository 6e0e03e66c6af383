import { Children, useEffect, useRef, useState, type ReactNode } from 'react';
import { View, type ScrollView } from 'react-native';
import { usePage } from '@/navigation';
import { Pager } from '@/platform/Pager';
import { useReducedMotion } from '@/platform/useReducedMotion';

const STAY_MS = 3000;

interface Props {
  /** Of one page, which has to take it. */
  width: number;
  /** How long each page stays. */
  stayMs?: number;
  children: ReactNode;
}

/** Pages that turn by themselves, and by a finger. */
export function Carousel({ width, stayMs = STAY_MS, children }: Props) {
  const page = usePage();
  const count = Children.count(children);
  const pager = useRef<ScrollView>(null);
  const [shown, setShown] = useState(0);
  const isStill = useReducedMotion();
  // A page that a finger has turned to stays as long as any other.
  useEffect(() => {
    if (count < 2 || isStill) return;
    const turn = () => {
      if (page?.onTop === false) return;
      pager.current?.scrollTo({ x: ((shown + 1) % count) * width });
    };
    const timer = setInterval(turn, stayMs);
    return () => clearInterval(timer);
  }, [shown, count, width, stayMs, page, isStill]);
  return (
    <View style={{ width }}>
      <Pager
        ref={pager}
        width={width}
        onScroll={({ nativeEvent }) => setShown(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {children}
      </Pager>
    </View>
  );
}
