/*
 * Shows one finished poster, if wanted with the adviser's details on it, and saves it to the
 * album. The layout gives the poster's proportions, the measured page width gives the scale, and
 * the store owns the canvas that is drawn and saved. The right button and a long press open
 * different sheets, but both lead to the same save. The spinner and the retry line lie outside the
 * poster's own view, so they do not get into the saved picture.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { GuardedCall } from '@/components/load/GuardedCall';
import { PressBox } from '@/components/PressBox';
import { RetryLine } from '@/components/RetryLine';
import { COLORS, FLEXBOX } from '@/components/theme';
import { usePage } from '@/navigation';
import type { StaffAccount } from '@/net/records';
import { UtilFunc } from '@/net/UtilFunc';
import { Alert } from '@/platform/Alert';
import type { PictureSize } from '@/platform/Picture';
import { Poster } from './canvas/Poster';
import type { PosterCanvas } from './canvas/PosterCanvas';
import { PosterPicture } from './canvas/PosterPicture';
import { AdviserOverlay } from './detail/AdviserOverlay';
import { layoutOf } from './detail/layouts';
import { PosterDetailStore } from './detail/PosterDetailStore';
import { LongPressSheet, SaveSheet } from './detail/SaveSheet';
import type { UserPoster } from './records';

interface Props extends HostProps {
  UserPosterList: UserPoster;
  /** Whether the adviser's name, phone and QR code lie on it. */
  IsShow?: boolean;
  /**
   * May be absent; the store is then made without a user code.
   */
  UserInfo?: StaffAccount;
  PosterCategoryID?: number;
}

const saving = {
  loading: '海报图片保存中...',
  failure: '图片保存失败，请稍后再试!',
};

export const PosterDetailPage = observer((props: Props) => {
  const { navigator, UserPosterList: poster, IsShow = false, UserInfo } = props;
  const layout = layoutOf(poster);
  const { band } = layout;
  // Stays undefined until the picture has loaded, so the layout's size holds the place at first.
  // Where there is a band the layout's size stays in force even afterwards, because the overlay is
  // placed by that band and the same unit.
  const [pictureSize, setPictureSize] = useState<PictureSize>();
  // The editor's templates differ in height, and the code stands at the foot.
  const { width, height } = (!band && pictureSize) || layout;
  // Made once for the life of the page, so props that change later do not reach it. The flag is
  // true only when the adviser is to be shown and the layout has a band to put him on.
  const [store] = useState(() => new PosterDetailStore(IsShow && !!band, UserInfo?.UserCode));
  // An effect may return only a cleanup function, so void drops the promise.
  useEffect(() => void store.load(), [store]);
  // One value for both sheets means that they can't be open together; undefined means that neither
  // is.
  const [sheet, setSheet] = useState<'save' | 'longPress'>();
  const page = usePage();
  const [call] = useState(() => new GuardedCall(page));
  const [pageWidth, setPageWidth] = useState<number>(FLEXBOX.width);
  // Screen points for one unit of the layout. A page 360 wide and a layout 720 wide give 0.5, so a
  // height of 1280 is drawn as 640. It is worked out again whenever the scroll view reports a new
  // width.
  const unit = pageWidth / width;

  const close = () => setSheet(undefined);
  const save = async () => {
    close();
    // Both outcomes become an ordinary answer, so a save that fails arrives as isSaved false and
    // not as a rejection, and gets its own message below.
    const work = () =>
      store.save().then(
        () => ({ isSaved: true }),
        () => ({ isSaved: false }),
      );
    const result = await call.run(work, saving);
    // Without a result from the guarded call neither message is shown.
    if (result) Alert.alert(result.isSaved ? '保存成功' : '保存失败');
  };

  return (
    <HostScreen
      navigator={navigator}
      title={poster.Title}
      rightText="保存"
      onRightClick={() => setSheet('save')}
    >
      <ScrollView onLayout={({ nativeEvent }) => setPageWidth(nativeEvent.layout.width)}>
        <PressBox role="none" tabIndex={-1} onLongPress={() => setSheet('longPress')}>
          <Poster canvas={store.canvas} style={{ height: height * unit }}>
            <PosterPicture
              source={UtilFunc.getPosterImagePath(poster.ImagePath)}
              style={styles.picture}
              onLoad={setPictureSize}
            />
            {IsShow && band && store.staff && (
              <AdviserOverlay band={band} unit={unit} staff={store.staff} code={store.QRCode} />
            )}
          </Poster>
        </PressBox>
      </ScrollView>
      <PictureState canvas={store.canvas} />
      <SaveSheet visible={sheet === 'save'} onClose={close} onSave={() => void save()} />
      <LongPressSheet visible={sheet === 'longPress'} onClose={close} onSave={() => void save()} />
    </HostScreen>
  );
});

/** Lies over the poster while something on it is missing. */
const PictureState = observer(({ canvas }: { canvas: PosterCanvas }) => (
  <View style={styles.state} pointerEvents="box-none">
    {canvas.status === 'loading' && <ActivityIndicator size="large" color={COLORS.primary} />}
    {canvas.status === 'failed' && (
      <View style={styles.lost}>
        <RetryLine message="图片加载失败" onRetry={canvas.retry} />
      </View>
    )}
  </View>
));

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  state: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  lost: { borderRadius: 8, backgroundColor: '#fff' },
});
