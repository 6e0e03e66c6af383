import type { View } from 'react-native';

/** A picture of a view, as it stood on the screen. */
export interface Capture {
  uri: string;
  /** The file's content, for an upload. */
  base64: () => Promise<string>;
}

/** Draws a view into a PNG file, as sharp as the screen. Fails when something in it cannot be had. */
export async function captureView(view: View): Promise<Capture> {
  const { captureRef } = await import('react-native-view-shot');
  const uri = await captureRef(view, { format: 'png', quality: 1, result: 'tmpfile' });
  return {
    uri,
    base64: async () => {
      const { File } = await import('expo-file-system');
      return new File(uri).base64();
    },
  };
}
