import { joinAddress } from '@/net/address';
import { settings } from '@/settings';

/** The sizes in which the host of the hotels' pictures cuts them. */
export type PictureSize = '150x110' | '420x300';

/**
 * Where a picture is, as it was taken or in a size. Suppliers that have hosts of their own give whole
 * addresses.
 */
export function hotelPicture(name: string | undefined, size?: PictureSize) {
  if (!name || /^https?:/i.test(name)) return name;
  const picture = joinAddress(settings.hotelPictureUrl, name.replaceAll('\\', '/'));
  return size ? `${picture}!${size}` : picture;
}
