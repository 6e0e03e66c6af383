/**
 * The pages that a frame has shown. A browser tells nothing of them and mixes them with the steps of
 * the app itself, so the app loads each page in place of the one before and remembers the way.
 */
export class FrameHistory {
  private readonly addresses: string[];
  /** The page on its way; a server may send the frame on to another one. */
  awaited = true;
  /** The page shows once more, since the user went back to it. */
  isReturn = false;

  constructor(first: string) {
    this.addresses = [first];
  }

  get current() {
    return this.addresses.at(-1)!;
  }

  get canGoBack() {
    return this.addresses.length > 1;
  }

  goTo(address: string, inPlace = false) {
    if (inPlace) this.addresses.pop();
    this.addresses.push(address);
    this.awaited = true;
    this.isReturn = false;
  }

  /** Answers the page before this one. */
  goBack() {
    this.addresses.pop();
    this.awaited = true;
    this.isReturn = true;
    return this.current;
  }

  /**
   * A page tells that it is there; answers whether it is another one than the app has loaded. A server
   * has sent the frame on, or a form or a step back led there without the app.
   */
  arrive(address: string) {
    if (this.current === address) {
      this.awaited = false;
      return false;
    }
    if (this.awaited) this.addresses.pop();
    else if (this.addresses.at(-2) === address) this.addresses.splice(-2);
    this.awaited = false;
    this.addresses.push(address);
    return true;
  }
}
