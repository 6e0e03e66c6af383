import type { LongListHandle } from '@/platform/LongList';
import { whenDrawn } from '@/platform/whenDrawn';

/** A list that was let go moves on for a while, and a finger may come back at once. */
const REST_MS = 250;

/** Lets new rows into a list at moments, and in ways, in which nothing moves below the finger. */
export class StillRows<Row> {
  private list: LongListHandle<Row> | null = null;
  private shown: readonly Row[];
  private opened?: string;
  /** How far below the upper edge the opened row stood before the last ones came. */
  private height?: number;
  private isHeld = false;
  private rest?: ReturnType<typeof setTimeout>;

  constructor(
    private rows: readonly Row[],
    private readonly keyOf: (row: Row) => string,
    private readonly show: (rows: readonly Row[]) => void,
  ) {
    this.shown = rows;
  }

  attach = (list: LongListHandle<Row> | null) => {
    this.list = list;
  };

  take(rows: readonly Row[], opened?: string) {
    this.rows = rows;
    this.opened = opened;
    if (!this.rest && !this.isHeld) this.letIn();
  }

  touch = () => {
    this.isHeld = true;
    this.height = undefined;
    clearTimeout(this.rest);
  };

  leave = () => {
    this.isHeld = false;
    this.move();
  };

  /** Also without a finger: it glides on, or a wheel turns it. */
  move = () => {
    clearTimeout(this.rest);
    this.rest = setTimeout(() => {
      this.rest = undefined;
      this.height = undefined;
      if (!this.isHeld) this.letIn();
    }, REST_MS);
  };

  /** For a list that goes. */
  stop = () => clearTimeout(this.rest);

  private letIn() {
    if (this.rows === this.shown) return;
    this.height = this.heightOfOpened();
    this.shown = this.rows;
    this.show(this.rows);
    this.move();
    // Where only the order has changed, the list learns a moment late how far it has moved by itself.
    void whenDrawn().then(this.putBack);
  }

  /**
   * Whenever the list has measured new rows, until it rests: it keeps the first row in its place by
   * itself, but others may have come below that one.
   */
  putBack = () => {
    if (this.height === undefined || this.heightOfOpened() === this.height) return;
    const index = this.indexOfOpened();
    const viewOffset = -this.height;
    if (index >= 0) void this.list?.scrollToIndex({ index, animated: false, viewOffset });
  };

  private indexOfOpened() {
    return this.shown.findIndex((row) => this.keyOf(row) === this.opened);
  }

  /** Nothing while it is out of sight. */
  private heightOfOpened() {
    const { list } = this;
    const layout = list?.getLayout(this.indexOfOpened());
    if (!list || !layout) return undefined;
    const height = layout.y + list.getFirstItemOffset() - list.getAbsoluteLastScrollOffset();
    return height + layout.height > 0 && height < list.getWindowSize().height ? height : undefined;
  }
}
