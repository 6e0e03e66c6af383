export type { Adjustment } from './engineTypes';
export { Player } from './Player';
export { PlayerView, type PlayerViewProps } from './PlayerView';
export { usePlayer } from './usePlayer';
