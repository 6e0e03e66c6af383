import { changeOrFail } from '../answers';
import { serviceCall } from '../facade';

const imageUpload = serviceCall<{ Path?: string }, { BucketName: 'kov-share'; ImageBytes: string }>(
  'Base.ImageUpload',
);

/** Takes a picture's content in Base64, and answers where it stands on the host of posters. */
export async function uploadPicture(ImageBytes: string) {
  const upload = () => imageUpload({ BucketName: 'kov-share', ImageBytes });
  // A slow line may take as long as it needs: the request itself ends when nothing moves any more.
  const { Path } = await changeOrFail(upload, Infinity);
  if (!Path) throw new Error('The picture has no place');
  return Path;
}
