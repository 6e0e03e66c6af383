export interface Socket {
  send: (text: string) => void;
  /** Ends it in silence: nothing more is heard of it, not even its end. */
  close: () => void;
}

interface Listener {
  onOpen?: () => void;
  onText: (text: string) => void;
  /** It could not be opened, or was lost. Called once. */
  onEnd: () => void;
}

export function openSocket(address: string, { onOpen, onText, onEnd }: Listener): Socket {
  const socket = new WebSocket(address);
  let isOver = false;
  const end = () => {
    if (isOver) return;
    isOver = true;
    onEnd();
  };
  socket.onopen = () => {
    if (!isOver) onOpen?.();
  };
  socket.onmessage = ({ data }) => {
    if (!isOver) onText(String(data));
  };
  socket.onerror = end;
  socket.onclose = end;
  return {
    send: (text) => socket.send(text),
    close() {
      isOver = true;
      socket.close();
    },
  };
}
