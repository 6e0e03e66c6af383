import { text } from '../fields';
import { service, type Methods } from '../method';
import { IM } from '../methods/IM';
import { allowedUpload, storePicture } from './uploads';

/** What the messaging client asks the service gateway for under its own key. */
export const messagingNamespaces: Record<string, Methods> = {
  IM: { GetToken: IM.GetToken! },
  Base: {
    /** Takes only what the messaging server has allowed before. */
    ImageUpload: service(
      { BucketName: text, ImageBytes: text },
      ({ BucketName, ImageBytes }, { data }) => {
        allowedUpload(data, BucketName);
        return storePicture(data, ImageBytes);
      },
    ),
  },
};
