import { makeAutoObservable, observableRef } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackKey } from './BackKey';
import { Shield } from './Shield';
import { unscrollable } from './unscrollable';

/** Sheets lie over the pages, alerts over the sheets, toasts over all that was there before them. */
const LEVELS = ['sheet', 'alert', 'toast'] as const;

interface Layer {
  id: number;
  level: (typeof LEVELS)[number];
  content: ReactNode;
  /** Called by the back key, which the layer then takes. */
  onBack?: () => void;
  /** Leaves what is below within reach. */
  isClear?: boolean;
}

class Layers {
  list: readonly Layer[] = [];
  private count = 0;

  constructor() {
    makeAutoObservable<this, 'count'>(this, { list: observableRef, count: false });
  }

  get modal() {
    return this.list.filter(({ isClear }) => !isClear);
  }

  /**
   * From below. A passing word does not hide the choices of what has opened since, and no toast the
   * question of a later alert.
   */
  get inOrder() {
    const newest = this.modal.at(-1)?.id ?? 0;
    const newestAlert = this.list.filter(({ level }) => level === 'alert').at(-1)?.id ?? 0;
    const place = ({ id, level, isClear }: Layer) => {
      if (isClear && id < newest) return -1;
      const isAsked = level === 'toast' && id < newestAlert;
      return LEVELS.indexOf(isAsked ? 'sheet' : level);
    };
    return [...this.list].sort((a, b) => place(a) - place(b));
  }

  show(layer: Omit<Layer, 'id'>): number {
    const id = ++this.count;
    this.list = [...this.list, { ...layer, id }];
    return id;
  }

  update(id: number, change: Partial<Layer>) {
    this.list = this.list.map((layer) => (layer.id === id ? { ...layer, ...change } : layer));
  }

  remove(id: number) {
    this.list = this.list.filter((layer) => layer.id !== id);
  }
}

/** What lies over the pages, for code that draws nothing itself. */
export const layers = new Layers();

interface OverlayProps {
  children: ReactNode;
  level?: Layer['level'];
  onBack?: () => void;
}

/** Draws its children over the whole app for as long as it is drawn itself. */
export function Overlay({ children, level = 'sheet', onBack }: OverlayProps) {
  const [id] = useState(() => ({ current: 0 }));
  useEffect(() => {
    id.current = layers.show({ level, content: null });
    return () => layers.remove(id.current);
  }, [id, level]);
  useEffect(() => layers.update(id.current, { content: children, onBack }));
  return null;
}

/** The place over the pages; the app's root draws it once, after everything else. */
export const OverlayHost = observer(() => (
  <>
    {layers.inOrder.map(({ id, content, onBack }) => (
      <View key={id} style={styles.layer} pointerEvents="box-none">
        {onBack && (
          <BackKey
            onPress={() => {
              onBack();
              return true;
            }}
          />
        )}
        {content}
      </View>
    ))}
    <Shield key={layers.modal.map(({ id }) => id).join()} />
  </>
));

// A sheet comes from below. Scrolled up, the layer would leave it without its shield.
const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, ...unscrollable } });
