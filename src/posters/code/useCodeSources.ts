/*
 * Builds the ways to get a QR code for a poster, each a title and an action that leads to
 * `code.choose`. The actions differ in what they wait for: the album, the login record, a staff
 * request, a picker page or the adviser's own code. They return nothing to the caller; what
 * arrives is written to the PosterCode store, and an empty answer leaves the shown code as it was.
 */
import { useAsk } from '@/components/load/useSubmit';
import { Toast } from '@/components/Toast';
import { useOpen, type Navigator } from '@/navigation';
import { AccountInfo } from '@/net/AccountInfo';
import { session } from '@/net/session';
import { employeeGet } from '@/net/staffInfo';
import { UtilFunc } from '@/net/UtilFunc';
import { Alert } from '@/platform/Alert';
import { useAlbum } from '../useAlbum';
import { CodeType, type PosterCode } from './PosterCode';

export type CodeSource = { title: string; choose: () => void };

/** Where an adviser can take his poster's QR code from. */
export function useCodeSources(code: PosterCode, navigator: Navigator) {
  const open = useOpen(navigator);
  const album = useAlbum();
  const fetchOwn = useAsk({
    loading: '获取二维码...',
    failure: '暂时获取不到二维码，请稍后再试!',
    endsAtBack: true,
  });
  const fetchWeChat = useAsk({
    loading: '获取Ormida上的二维码...',
    failure: '数据加载失败，请稍后再试!',
    endsAtBack: true,
  });

  const _chooseQRCodePhoto = (type?: CodeType) => void album(({ uri }) => code.choose(uri, type));

  const getDouYinCode = async () => {
    const user = await AccountInfo.getAsyncLoginUserInfo();
    if (user?.DYOriginalURL) {
      code.choose(`${UtilFunc.getPosterImagePath(user.DYOriginalURL)}!120`, CodeType.Douyin);
      return;
    }
    // With no Douyin code on record the album is the way out. The picture taken there is still
    // stored as `CodeType.Douyin`, so the caption under it fits.
    Alert.alert(
      '提示',
      '系统检测到未上传抖音码，是否从手机相册进行抖音码选取？',
      [
        { text: '取消', style: 'cancel' },
        { text: '确定', onPress: () => _chooseQRCodePhoto(CodeType.Douyin) },
      ],
      { cancelable: false },
    );
  };

  const getUserQRCode = () =>
    fetchWeChat(
      () => employeeGet({ UserCodes: [session.userCode] }),
      ({ Employees }) => {
        const path = Employees?.[0]?.WXOriginalUrl;
        if (path) code.choose(UtilFunc.getPosterImagePath(path));
        else Toast.info('您未上传微信个人二维码到Ormida后台，请确认!');
      },
    );

  const _chooseQRCodeFromArtice = (type: 'Article' | 'Trip') =>
    open('ArticleTripPickerPage', {
      type,
      GetQRCode: ({ Result }) => Result.QRCode && code.choose(Result.QRCode),
    });

  // A code that was fetched before is chosen at once, without the loading notice. Otherwise
  // `chooseOwn` both fetches and chooses, and its false becomes null for `fetchOwn`.
  const chooseOwn = () =>
    code.QRCode
      ? code.choose(code.QRCode)
      : void fetchOwn(async () => (await code.chooseOwn()) || null);

  return {
    Douyin: { title: '抖音码', choose: () => void getDouYinCode() },
    album: { title: '从手机相册选择', choose: () => _chooseQRCodePhoto() },
    article: { title: '从Brisel文章选择', choose: () => _chooseQRCodeFromArtice('Article') },
    trip: { title: '从旅行方案选择', choose: () => _chooseQRCodeFromArtice('Trip') },
    own: { title: '默认个人品牌二维码', choose: chooseOwn },
    WeChat: { title: 'Ormida上传的微信二维码', choose: () => void getUserQRCode() },
  } satisfies Record<string, CodeSource>;
}
