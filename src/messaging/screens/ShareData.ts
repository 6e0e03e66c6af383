/** A page of the website that its reader wants to send to somebody. */
export interface ShareData {
  title: string;
  text?: string | null;
  url: string;
  imageUrl?: string | null;
}
