/** What an engine tells while it plays. Times are in milliseconds. */
export interface EngineEvents {
  /** Playing can begin. Live streams have no duration. */
  onLoad: (durationMs: number | undefined) => void;
  onProgress: (positionMs: number) => void;
  onBuffering: (isBuffering: boolean) => void;
  /** Something else than the player has started or stopped it: a headset, a call, the browser. */
  onPlaying: (isPlaying: boolean) => void;
  onEnd: () => void;
  onError: (reason: unknown) => void;
}

export interface Adjustment {
  /** 1 is the normal speed. */
  rate?: number;
  /** From 0 to 1. */
  volume?: number;
  isMuted?: boolean;
}

/** What plays an address, by means of the phone or the browser. */
export interface Engine {
  /** Another song. Only the phone needs it: in the background it lets no new engine begin. */
  replace?: (uri: string, title: string) => void;
  play(): void;
  pause(): void;
  seek(positionMs: number): void;
  adjust(adjustment: Adjustment): void;
  /** Ends the sound; nothing may be called afterwards. */
  release(): void;
}
