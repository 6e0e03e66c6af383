import { MyNativeModule } from './native';

export interface FilmUpload {
  path: string;
  /** What the film service wants to see first. */
  signature: string;
  /** Where browsers find the film service; the phone's native part knows it. */
  serviceUrl: string;
  /** Told which part of the film has gone out, from 0 to 1; the phone's native part doesn't tell. */
  onSent?: (part: number) => void;
}

/** Sends a film and a picture of it; fails with what to tell the user, or answers no `VideoURL`. */
export const uploadFilm = ({ path, signature }: FilmUpload) =>
  MyNativeModule.getVideoFileID(path, signature, null);
