/*
 * Gallery examples for the picture preview, the video and voice players, the rating popup and the
 * slider. Except for the slider, the entries come from `opener`, which pairs a button with a draw
 * function. The open flag lives in the rendered component, so examples do not share it. The draw
 * function gets that flag and a close callback, which it hands on so that the medium can end its
 * own showing. Photo and voice addresses are built from settings once, when the module loads.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/Button';
import type { Example } from '@/components/dev/Examples';
import { Slider } from '@/components/Slider';
import { ImagePreview } from '@/components/viewer';
import { Text } from '@/platform/Text';
import { settings } from '@/settings';
import { Popup } from '../components';
import { RatingPopup, VideoPlayer, VoicePlayer } from '../components/im/chat/media';
import { IMChat } from '../core';

const file = (path: string) => `${settings.imResUrl}${path}`;
const photos = ['beach', 'gate', 'plan', 'missing', 'room'].map((name) =>
  file(`/photos/${name}.jpg`),
);
const voice = new IMChat({
  chatMessage: { MessageType: 'Voice', VoiceContent: { Url: file('/voice.m4a') } },
});

/** A button that opens what it is given. */
const opener =
  (title: string, draw: (isOpen: boolean, close: () => void) => ReactNode) => (): ReactNode => (
    <Opener {...{ title, draw }} />
  );

interface OpenerProps {
  title: string;
  draw: (isOpen: boolean, close: () => void) => ReactNode;
}

const Opener = ({ title, draw }: OpenerProps) => {
  // `draw` runs on every render, also while closed, so each example decides whether to pass the
  // flag on or to leave its medium out. The button flips the flag, while close only clears it, so
  // a second close changes nothing.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={{ paddingHorizontal: 15 }}>
      <Button onClick={() => setIsOpen((before) => !before)}>{title}</Button>
      {draw(isOpen, () => setIsOpen(false))}
    </View>
  );
};

const Sliding = () => {
  // `value` follows onChange and `told` follows onRelease. The slider is fed `told`, so its prop
  // stays put until the release: after onChange(42.4) the text reads 42 → 30, and after
  // onRelease(42.4) it reads 42 → 42.
  const [value, setValue] = useState(30);
  const [told, setTold] = useState(30);
  return (
    <View style={{ padding: 15, backgroundColor: '#fff' }}>
      <Slider
        aria-label="进度"
        maximum={100}
        value={told}
        onChange={setValue}
        onRelease={setTold}
      />
      <Text>
        {Math.round(value)} → {Math.round(told)}
      </Text>
    </View>
  );
};

export const chatMedia: Example[] = [
  {
    title: '图片预览：多张，其中一张无法加载',
    Example: opener('查看图片', (isOpen, close) => (
      <ImagePreview urls={photos} current={photos[1]} visible={isOpen} onClick={close} />
    )),
  },
  {
    title: '图片预览：一张',
    Example: opener('查看一张', (isOpen, close) => (
      <ImagePreview urls={[]} visible={isOpen} onClick={close} />
    )),
  },
  {
    title: '视频',
    Example: opener('播放视频', (isOpen, close) => {
      const data = { Url: file('/film.mp4'), PicUrl: file('/film.jpg') };
      // While closed this is false, which React draws as nothing, so the player is unmounted and
      // the next opening mounts a new one.
      return isOpen && <VideoPlayer data={data} onClosedClick={close} />;
    }),
  },
  {
    title: '视频：无法加载',
    Example: opener('播放不存在的视频', (isOpen, close) => {
      return isOpen && <VideoPlayer data={{ Url: file('/none.mp4') }} onClosedClick={close} />;
    }),
  },
  {
    title: '语音：再按一次停止',
    Example: opener('播放语音', (isOpen, close) => (
      <>
        <Text>{isOpen ? '正在播放' : '已停止'}</Text>
        {isOpen && <VoicePlayer voiceMsgId="1" data={voice} onEndHandle={close} />}
      </>
    )),
  },
  {
    title: '评价',
    Example: opener('评价服务', (isOpen, close) => (
      <Popup
        visible={isOpen}
        height={500}
        navbarTitleText="对本次会话服务的评价"
        onClose={close}
        onNavbarRight={close}
      >
        <RatingPopup onPopupVisible={close} />
      </Popup>
    )),
  },
  { title: '滑块', Example: Sliding },
];
