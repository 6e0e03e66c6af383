import { useState } from 'react';
import { ROUND_SHEET } from '@/booking/common/show/surfaces';
import { GuardedCall } from '@/components/load/GuardedCall';
import { Sheet } from '@/components/sheet/Sheet';
import { Toast } from '@/components/Toast';
import { encodeAddress } from '@/net/address';
import { LIMIT_SECONDS } from '@/net/answers';
import { shortLink } from '@/net/services/shortLink';
import { copyText } from '@/platform/clipboard';
import { MyNativeModule, type SharePlatform } from '@/platform/native';
import { layers } from '@/platform/Overlay';
import { SharePanel } from './SharePanel';

const LINK = 0;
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

interface Props {
  page: SharedPage;
  onGone: () => void;
}

const PageShareSheet = ({ page, onGone }: Props) => {
  const [visible, setVisible] = useState(true);
  const close = () => setVisible(false);
  const send = (place: number) => {
    close();
    if (place === LINK) void copyLink(page);
    else shareTo(place as SharePlatform, page);
  };
  return (
    <Sheet
      visible={visible}
      title="分享有奖"
      panelStyle={ROUND_SHEET}
      onClose={close}
      onGone={onGone}
    >
      <SharePanel onShare={send} onClose={close} />
    </Sheet>
  );
};

/** Offers to pass a page on to friends, from any screen. */
export function share(title: string, text: string, url: string, imageUrl: string) {
  const page = { title, text, url, imageUrl };
  const id = layers.show({
    level: 'sheet',
    isClear: true,
    content: <PageShareSheet page={page} onGone={() => layers.remove(id)} />,
  });
}
