import { done } from '../answers';
import { serviceCall } from '../facade';

const imageUpload = serviceCall<{ Path?: string }, { BucketName: 'kov-share'; ImageBytes: string }>(
  'Base.ImageUpload',
);

/** Takes a picture's content in Base64, and answers where it stands on the host of posters. */
export async function uploadPicture(ImageBytes: string) {
  const { Path } = await done(() => imageUpload({ BucketName: 'kov-share', ImageBytes }));
  if (!Path) throw new Error('The picture has no place');
  return Path;
}
