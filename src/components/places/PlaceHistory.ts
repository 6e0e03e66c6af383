import { UserHistory } from '../UserHistory';

/** The places that were picked last, the newest first. */
export class PlaceHistory<Place> extends UserHistory<Place> {
  get places() {
    return this.records;
  }
}
