/** A film from the album or the camera. */
export interface ChosenFilm {
  /** For a player. */
  uri: string;
  /** For the upload. */
  path: string;
  fileName: string;
}

/** Answers nothing when the user changes his mind. */
export type ChooseFilm = (from: 'camera' | 'album') => Promise<ChosenFilm | undefined>;
