import { useEffect, useRef, useState } from 'react';
import { countDown } from '@/components/countDown';
import { CodeButton } from '@/components/input/CodeButton';

interface Props {
  /** Seconds until the button can be pressed again. */
  count?: number;
  onClick?: () => void;
}

/** Asks for a code, and counts the seconds by itself. */
export function CaptchaBtn({ count = 60, onClick }: Props) {
  const [left, setLeft] = useState(0);
  const stop = useRef<() => void>(undefined);
  useEffect(() => () => stop.current?.(), []);
  const press = () => {
    setLeft(count);
    stop.current = countDown(count, setLeft);
    onClick?.();
  };
  return <CodeButton waiting={left ? `剩余${left}秒` : ''} onPress={press} />;
}
