import {
  memo,
  startTransition,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type CSSProperties,
  type ReactElement,
} from 'react';
import type { BottomListProps } from './BottomList';
import { useLatest } from './useLatest';

/** Rows come and go in blocks of this many. */
const BLOCK = 5;
/** They fill the screen at once. */
const FIRST_BLOCKS = 3;
/** What a block takes that was never drawn, in points. */
const BLOCK_HEIGHT = BLOCK * 70;
/** How far beyond what shows rows are drawn. */
const AHEAD = '1500px 0px';
/** As near to the end counts as there. */
const END = 40;

/**
 * The browser counts the place in this list from the end. So the end stays in sight while the list
 * grows or its window shrinks, and rows further up can be measured when they come near. The browser
 * itself keeps the place when something grows below.
 */
export function BottomList<Row>(props: BottomListProps<Row>) {
  const { ref, rows, keyOf, renderRow, onTouch, onAtEnd, onTop } = props;
  const [nearness] = useState(() => new Nearness());
  /** How many points are missing to the end. */
  const gap = useRef(0);
  useImperativeHandle(ref, () => ({ scrollToBottom: () => glideToEnd(nearness.root!) }));
  const tellTop = () => {
    if (!onTop) return;
    const { scrollHeight, clientHeight } = nearness.root!;
    if (scrollHeight - clientHeight - gap.current < clientHeight) onTop();
  };
  const notePlace = () => {
    const wasAtEnd = gap.current < END;
    gap.current = -nearness.root!.scrollTop;
    if (gap.current < END !== wasAtEnd) onAtEnd?.(!wasAtEnd);
    tellTop();
  };
  // The browser keeps to the end only where nothing is missing.
  useLayoutEffect(() => {
    if (gap.current && gap.current < END) nearness.root!.scrollTop = 0;
  }, [rows, nearness]);
  // A few rows may leave nothing to scroll.
  const latestTellTop = useLatest(tellTop);
  useEffect(() => latestTellTop.current(), [rows, latestTellTop]);

  const { place, oldest, end } = useBlocks(rows, keyOf);
  /** The highest block that has come near. Those above it are one empty space. */
  const [highest, setHighest] = useState(end - FIRST_BLOCKS);
  const first = Math.max(Math.min(highest, end - FIRST_BLOCKS), oldest);
  const blocks: ReactElement[] = [];
  for (let block = first; block < end; block++) {
    const start = place + block * BLOCK;
    blocks.push(
      <Block
        key={block}
        rows={rows.slice(Math.max(start, 0), start + BLOCK)}
        keyOf={keyOf as (row: unknown) => string}
        renderRow={renderRow as (row: unknown) => ReactElement}
        nearness={nearness}
        isNew={block >= end - FIRST_BLOCKS}
      />,
    );
  }
  return (
    <div
      ref={nearness.take}
      tabIndex={0}
      style={styles.list}
      onScroll={notePlace}
      onClick={onTouch}
      // The finger has begun to move the list.
      onPointerCancel={onTouch}
    >
      <div style={styles.content}>
        {first > oldest && (
          <Space
            key={first}
            height={(first - oldest) * BLOCK_HEIGHT}
            nearness={nearness}
            onNear={(height) => setHighest(first - 1 - Math.floor(height / BLOCK_HEIGHT))}
          />
        )}
        {blocks}
      </div>
    </div>
  );
}

/** The browser's own smooth scrolling misses an end that moves meanwhile. */
function glideToEnd(list: HTMLElement) {
  const way = -list.scrollTop;
  // A long way is a jump: there is nothing to see on it.
  const isShort = way > 2 && way < 3 * list.clientHeight;
  list.scrollTop = isShort ? -way * 0.75 : 0;
  if (isShort) requestAnimationFrame(() => glideToEnd(list));
}

/**
 * Numbers the blocks from a row that stays, so that rows can be added at both ends without moving
 * others from block to block. Answers that row's place and the first and last blocks.
 */
function useBlocks<Row>(rows: readonly Row[], keyOf: (row: Row) => string) {
  const top = rows[0] && keyOf(rows[0]);
  const [fixed, setFixed] = useState(top);
  const place = rows.findIndex((row) => keyOf(row) === fixed);
  if (place < 0 && fixed !== top) setFixed(top);
  return {
    place: Math.max(place, 0),
    oldest: -Math.ceil(Math.max(place, 0) / BLOCK),
    end: Math.ceil((rows.length - Math.max(place, 0)) / BLOCK),
  };
}

type Listener = (entry: IntersectionObserverEntry) => void;

/** Tells parts of the list whether they are near what shows. */
class Nearness {
  root: HTMLElement | null = null;
  private observer?: IntersectionObserver;
  private readonly listeners = new Map<Element, Listener>();

  readonly take = (root: HTMLElement | null) => {
    this.root = root;
  };

  /** For an effect: answers how to end it. */
  watch(element: Element, listener: Listener) {
    this.observer ??= new IntersectionObserver(this.tell, { root: this.root, rootMargin: AHEAD });
    this.listeners.set(element, listener);
    this.observer.observe(element);
    return () => {
      this.listeners.delete(element);
      this.observer?.unobserve(element);
    };
  }

  /** What is drawn ahead may wait for what the user does. */
  private readonly tell = (entries: IntersectionObserverEntry[]) =>
    startTransition(() => {
      for (const entry of entries) this.listeners.get(entry.target)?.(entry);
    });
}

interface SpaceProps {
  height: number;
  nearness: Nearness;
  /** Hears how much of the space, from below, has come near: at first it may only be its edge. */
  onNear: (height: number) => void;
}

function Space({ height, nearness, onNear }: SpaceProps) {
  const element = useRef<HTMLDivElement>(null);
  const [hear] = useState(() => onNear);
  useEffect(
    () =>
      nearness.watch(
        element.current!,
        ({ isIntersecting, boundingClientRect, intersectionRect }) => {
          if (isIntersecting) hear(boundingClientRect.bottom - intersectionRect.top);
        },
      ),
    [nearness, hear],
  );
  return <div ref={element} style={{ height }} />;
}

interface BlockProps {
  rows: readonly unknown[];
  keyOf: (row: unknown) => string;
  renderRow: (row: unknown) => ReactElement;
  nearness: Nearness;
  /** Drawn at once. */
  isNew: boolean;
}

/** Away from what shows, an empty space as high as its rows. */
const Block = memo(
  ({ rows, keyOf, renderRow, nearness, isNew }: BlockProps) => {
    const element = useRef<HTMLDivElement>(null);
    const [height, setHeight] = useState(isNew ? undefined : BLOCK_HEIGHT);
    useEffect(
      () =>
        nearness.watch(element.current!, ({ isIntersecting, boundingClientRect }) =>
          setHeight(isIntersecting ? undefined : boundingClientRect.height),
        ),
      [nearness],
    );
    return (
      <div ref={element} style={{ ...styles.block, height }}>
        {height === undefined &&
          rows.map((row) => <Row key={keyOf(row)} row={row} renderRow={renderRow} />)}
      </div>
    );
  },
  (before, now) =>
    before.renderRow === now.renderRow &&
    before.rows.length === now.rows.length &&
    before.rows.every((row, position) => row === now.rows[position]),
);

const Row = memo(({ row, renderRow }: Pick<BlockProps, 'renderRow'> & { row: unknown }) =>
  renderRow(row),
);

const styles = {
  list: {
    flex: 1,
    display: 'flex',
    flexDirection: 'column-reverse',
    overflowX: 'hidden',
    overflowY: 'auto',
    overscrollBehavior: 'contain',
  },
  content: { flexShrink: 0, boxSizing: 'border-box', minHeight: '100%', padding: '8px 0' },
  // Rows lie in it as in any view of the toolkit.
  block: { display: 'flex', flexDirection: 'column' },
} satisfies Record<string, CSSProperties>;
