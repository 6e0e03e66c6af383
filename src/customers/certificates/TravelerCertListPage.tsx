import { useEffect, useState } from 'react';
import { choosePicture } from '@/components/choosePicture';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { countedPage, PagedList } from '@/components/load/PagedList';
import { useAsk } from '@/components/load/useSubmit';
import { StateView } from '@/components/StateView';
import { useOpen } from '@/navigation';
import { answerOf, refusalOf } from '@/net/answers';
import { CertificateInfo } from '@/net/services/CertificateInfo';
import { PassengerInfo } from '@/net/services/PassengerInfo';
import { loadUserCode } from '@/net/staffInfo';
import { Alert } from '@/platform/Alert';
import { releasePicture, type ReadPicture } from '@/platform/pictures';
import { CertificateList } from './CertificateList';
import { newPassport, passportInfoOf, type PassportInfo } from './records';

const PAGE_SIZE = 30;

async function fetchTravellers(PageNo: number, signal: AbortSignal) {
  const request = { AccountCode: await loadUserCode(), PageNo, PageSize: PAGE_SIZE };
  const { Passengers, RowCount } = await answerOf(() => PassengerInfo.getPage(request, signal));
  return countedPage(Passengers, RowCount, PageNo, PAGE_SIZE);
}

/** What is sent of the photo; no copy of it stays on the phone. */
async function contentOf(read: ReadPicture) {
  const photo = await read();
  releasePicture(photo);
  return photo.base64;
}

/** What stands in the passport, or why the server can't tell. */
async function readPassport(ImageBase64: string, signal: AbortSignal) {
  const reply = await CertificateInfo.OCRPassport({ ImageBase64 }, signal);
  return reply && { refusal: refusalOf(reply), passport: reply.PassportInfo };
}

const FAILURE = '获取失败，请稍后再试!';

/** Has the adviser photograph a passport and hands on what was read from it. */
function usePassportPhoto(onRead: (passport: PassportInfo) => void) {
  const prepare = useAsk({ loading: '图片信息解析中...', failure: '解析失败，请稍后再试!' });
  const recognise = useAsk({ loading: '获取证件信息中...', failure: FAILURE });
  return async () => {
    const read = await choosePicture({
      onError: (reason) => Alert.alert(`ImagePicker发生错误：${reason}`),
    });
    if (!read) return;
    await prepare(
      () => contentOf(read),
      (content) =>
        void recognise(
          (signal) => readPassport(content, signal),
          ({ refusal, passport }) => {
            if (refusal === undefined && passport) onRead(newPassport(passport));
            else Alert.alert(refusal || FAILURE);
          },
        ),
    );
  };
}

/** The certificates of the travellers whom the adviser books for. */
export const TravelerCertListPage = ({ navigator }: HostProps) => {
  const [list] = useState(() => new PagedList(fetchTravellers));
  const open = useOpen(navigator);
  // Who left the form before the answer came finds no row yet: saving what it still tells would
  // undo the change that is under way.
  const [isSaving, setSaving] = useState(false);
  useEffect(() => void list.reload(), [list]);
  const edit = (Type: 1 | 2, PassportInfo: PassportInfo) =>
    open('TravelerCertEditPage', {
      Type,
      PassportInfo,
      onSaving: () => setSaving(true),
      Refresh: () => {
        setSaving(false);
        void list.reload();
      },
    });
  const photograph = usePassportPhoto((passport) => edit(1, passport));
  return (
    <HostScreen
      title="旅客证件信息"
      rightIcon="0xe62f"
      rightLabel="拍护照"
      onRightClick={() => void photograph()}
      navigator={navigator}
    >
      {isSaving ? (
        <StateView state="loading" />
      ) : (
        <CertificateList
          list={list}
          onPress={(traveller, certificate) => edit(2, passportInfoOf(traveller, certificate))}
        />
      )}
    </HostScreen>
  );
};
