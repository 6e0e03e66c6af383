/*
 * Asks on a sheet where a page should go, then sends it there. The answer is a place in the
 * panel's row: 0 fetches a short link and copies it, while 1 to 3 go to the native module as
 * platform numbers. Closing the sheet answers without a place, and then nothing is shared.
 */
import { GuardedCall } from '@/components/load/GuardedCall';
import { askOnSheet } from '@/components/sheet/askOnSheet';
import { Sheet } from '@/components/sheet/Sheet';
import { Toast } from '@/components/Toast';
import { encodeAddress } from '@/net/address';
import { LIMIT_SECONDS } from '@/net/answers';
import { shortLink } from '@/net/services/shortLink';
import { copyText } from '@/platform/clipboard';
import { MyNativeModule, type SharePlatform } from '@/platform/native';
import { SharePanel } from './SharePanel';

const LINK = 0;
/**
 * Has to stay the place of 'weibo' in the panel's `targets`, since places there double as platform
 * numbers.
 */
const WEIBO = 3;
const COPY_FAILED = '复制失败，请稍后再试';

interface SharedPage {
  title: string;
  text: string;
  url: string;
  imageUrl: string;
}

async function copyLink({ url }: SharedPage) {
  const link = await new GuardedCall().run((signal) => shortLink(url, false, signal), {
    failure: COPY_FAILED,
    limitSeconds: LIMIT_SECONDS.read,
  });
  // Without a link there is nothing to copy; the text for that case went into the call as
  // `failure`.
  if (!link) return;
  if (await copyText(link.Route)) Toast.success('复制成功');
  else Toast.info(COPY_FAILED);
}

function shareTo(platform: SharePlatform, { title: Title, text, url, imageUrl }: SharedPage) {
  const Url = encodeAddress(url);
  // Weibo shows the text alone.
  const Text = platform === WEIBO ? `${text} ${Url}` : text;
  MyNativeModule.shareToPlatform({ Title, Text, Url, ImageUrl: imageUrl }, platform).catch(() =>
    Toast.info('分享失败，请稍后再试'),
  );
}

async function offer(page: SharedPage) {
  const place = await askOnSheet<number>(undefined, ({ visible, onAnswer, onGone }) => (
    <Sheet visible={visible} title="分享有奖" onClose={() => onAnswer()} onGone={onGone}>
      <SharePanel onShare={onAnswer} onClose={() => onAnswer()} />
    </Sheet>
  ));
  // 0 is falsy, so the link is compared first: the truth test below would take it for a closed
  // sheet.
  if (place === LINK) await copyLink(page);
  else if (place) shareTo(place as SharePlatform, page);
}

/** Offers to pass a page on to friends, from any screen. */
export const share = (title: string, text: string, url: string, imageUrl: string) =>
  void offer({ title, text, url, imageUrl });
