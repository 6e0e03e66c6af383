import type { lights } from '../colours';
import type { Clouds, Scene, Water } from '../scene';

export interface View {
  light: keyof typeof lights;
  clouds?: Clouds;
  /** What stands on the horizon. */
  land?: (s: Scene) => string;
  /** Left out where there is no water. */
  water?: Water;
  /** What lies before it. */
  front?: (s: Scene) => string;
}
