/*
 * Gives the app area its gallery of service calls, and the properties without which some of its
 * screens could not be opened.
 */
import type { AreaExamples } from '@/components/dev/Examples';
import { domain } from '@/globals';
import { services } from './services';

export const examples: AreaExamples = {
  gallery: { 服务接口: services },
  properties: {
    WelcomePager: { onEnd: () => undefined },
    // In a browser /dev/app?url=… shows any address.
    CustomWebView: {
      url: new URLSearchParams(globalThis.location?.search).get('url') ?? `${domain}bridge`,
    },
    WebPage: { url: `${domain}youji/1`, title: '游记' },
  },
};
