/*
 * Puts the parts of the form on one screen around a single store, and leads the film from choosing
 * to publishing. The parts read and edit the store directly; the page adds what needs navigation,
 * the film chooser or messages. Publishing goes through `submit`, which runs the store's upload
 * and save and then one of two endings. `Refresh` tells the caller that its list may be out of
 * date.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { FormCard } from '@/components/form/FormCard';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { TextAreaItem } from '@/components/input';
import { useSubmit } from '@/components/load/useSubmit';
import { SPACE } from '@/components/theme';
import { Toast } from '@/components/Toast';
import { useAskToLeave } from '@/components/useAskToLeave';
import { useOpen, usePage } from '@/navigation';
import { Alert } from '@/platform/Alert';
import { chooseFilm } from '@/platform/films';
import { lacksStaff } from './audience';
import { Facts } from './Facts';
import { FilmPreview } from './FilmPreview';
import { Labels } from './Labels';
import { Audience, Period } from './Rights';
import { TicketOrders } from './TicketOrders';
import { VideoUploadStore, type UploadProps } from './VideoUploadStore';

interface Props extends HostProps, UploadProps {
  /** After it was saved. */
  Refresh: () => void;
}

const uploading = {
  failure: '视频上传失败，可能网络不佳，请稍后再试！',
  // Each step has its own.
  limitSeconds: Infinity,
};

/**
 * Used both in the dialog and in the toast for those who have left.
 */
const PUBLISHED = '视频发布成功！';

/** Publishes a film of the adviser, or corrects one. */
export const VideoUploadPage = observer(({ navigator, Refresh, ...given }: Props) => {
  // The initializer runs once, so later changes of the given props don't reach the store or
  // replace what was entered.
  const [store] = useState(() => new VideoUploadStore(given));
  const page = usePage();
  const open = useOpen(navigator);
  // The text is passed as a function because the percentage changes while the film goes out.
  const submit = useSubmit('发布视频', { ...uploading, loading: () => store.progress });
  useAskToLeave(() => store.isEdited && !store.isPublishing);
  // `Refresh` should stay the same function while the page is open: a new one would run the
  // cleanup, which releases the chosen film, and then load the lists again.
  useEffect(() => {
    store.load();
    if (store.lacksAddress)
      Toast.info('无法获取视频链接，暂代视频无需理会，可重新选择视频进行上传更正！');
    // An uncertain save may have reached the library although a failure was shown, so the caller's
    // list is brought up to date on leaving.
    return () => {
      store.release();
      if (store.publishing.isUncertain) Refresh();
    };
  }, [store, Refresh]);

  // Without a chosen film the current one stays. `takeFilm` releases the former film before it
  // takes the new one.
  const chooseVideo = async () => {
    const film = await chooseFilm();
    if (film) store.takeFilm(film);
  };
  const modifyStaffNum = () =>
    open('ColleagueSelectScreen', {
      chosen: store.audience.internalStaff,
      // The returned selection replaces the former list as a whole, so the screen is given the
      // present one to start from.
      onChosen: (internalStaff) => store.editAudience({ internalStaff }),
    });
  const close = () => {
    Refresh();
    page?.pop();
  };
  // The check comes before `submit`, so a missing choice of colleagues is told before a long
  // upload begins.
  const publish = () => {
    if (lacksStaff(store.audience)) return Toast.info('请选择内部员工');
    return submit(
      () => store.publish(),
      () => Alert.alert('提示', PUBLISHED, [{ text: '确定', onPress: close }]),
      // Whoever has left hears of it, and would else publish it again.
      () => {
        Toast.info(PUBLISHED);
        Refresh();
      },
    );
  };

  return (
    <HostScreen
      title="上传视频"
      rightText="发布"
      onRightClick={() => void publish()}
      navigator={navigator}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <FormCard>
          <FilmPreview
            videoPath={store.videoPath}
            onPlay={() => open('FullScreenVideoPlayer', { playUrl: store.videoPath })}
            onChoose={() => void chooseVideo()}
          />
          <TextAreaItem
            autoFocus
            autoHeight
            count={100}
            placeholder="请编写视频标题"
            value={store.videoTitle}
            onChange={(videoTitle) => store.edit({ videoTitle })}
          />
          <TextAreaItem
            autoHeight
            count={500}
            placeholder="请编写视频介绍"
            value={store.videoDescribe}
            onChange={(videoDescribe) => store.edit({ videoDescribe })}
          />
        </FormCard>
        <Labels store={store} />
        <Facts store={store} />
        <TicketOrders store={store} />
        <Audience store={store} modifyStaffNum={modifyStaffNum} />
        <Period store={store} />
      </ScrollView>
    </HostScreen>
  );
});

const styles = StyleSheet.create({
  content: { paddingBottom: SPACE.xl },
});
