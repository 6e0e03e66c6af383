import { makeAutoObservable, runInAction } from 'mobx';
import { sure } from '@/components/load/Change';
import { GuardedCall } from '@/components/load/GuardedCall';
import { Toast } from '@/components/Toast';
import { answerOf } from '@/net/answers';
import { session } from '@/net/session';
import { Alert } from '@/platform/Alert';
import { downloadFile } from '@/platform/download';
import { fileName } from '@/platform/fileName';
import { NO_FILE } from './MusicPlayer';
import { musicDownloadRecordSave } from './requests';
import { fetchDownloads, songAddress, type Song } from './songs';

const FILE_LIMIT_SECONDS = 600;

/** What an adviser has downloaded, and what is on its way to him. */
export class MusicDownloads {
  /** The IDs of tracks. */
  private readonly downloaded = new Set<number>();
  /** How many percent are there of each. */
  private readonly underWay = new Map<number, number>();

  constructor(readonly UserCode?: string) {
    makeAutoObservable(this, { UserCode: false }, { autoBind: true });
  }

  isDown({ ID }: Song) {
    return this.downloaded.has(ID);
  }

  /** Undefined unless it is being downloaded. */
  progressNum({ ID }: Song) {
    return this.underWay.get(ID);
  }

  /** Reads all records of earlier downloads. */
  async read() {
    for (let page = 1, complete = false; !complete; page++) {
      const records = await fetchDownloads(page, this.UserCode);
      complete = records.complete;
      runInAction(() => records.rows.forEach(({ ID }) => this.downloaded.add(ID)));
    }
  }

  /** Asks the adviser first. */
  offer(song: Song) {
    if (this.progressNum(song) !== undefined) return;
    if (this.isDown(song)) Toast.info('该音乐已下载过，可到下载列表查看！', 2);
    else if (!song.MusicUrl) Toast.info(NO_FILE);
    else
      Alert.alert('下载', '是否下载此歌曲音乐？', [
        { text: '取消', style: 'cancel' },
        { text: '确定', onPress: () => void this.downloadMusic(song) },
      ]);
  }

  private async downloadMusic(song: Song) {
    const { ID, MusicName } = song;
    const askedIn = session.number;
    const report = (part: number) =>
      runInAction(() => this.underWay.set(ID, Math.floor(100 * part)));
    report(0);
    const file = await answerOf(
      (signal) =>
        downloadFile({
          address: songAddress(song),
          name: fileName(MusicName, 'mp3'),
          folder: 'shared',
          onProgress: report,
          signal,
        }),
      FILE_LIMIT_SECONDS,
    ).catch(() => undefined);
    runInAction(() => this.underWay.delete(ID));
    const isStillHere = session.number === askedIn;
    if (!file) {
      if (isStillHere) Toast.info('下载失败，请稍后重试!');
      return;
    }
    if (isStillHere) Alert.alert('提示', `下载完成，存储位置：${file.path}`, [{ text: '确定' }]);
    await this.record(song);
  }

  /** Without a record the list of downloads lacks the song: it can be downloaded again. */
  private async record({ ID: MusicID, MusicName, LabelName, MusicUrl }: Song) {
    const { UserCode } = this;
    const record = { MusicID, MusicName, LabelName, MusicUrl, UserCode };
    this.downloaded.add(MusicID);
    const find = async () => {
      const { rows } = await fetchDownloads(1, UserCode);
      return rows.some(({ ID }) => ID === MusicID) ? {} : undefined;
    };
    const save = () => sure<object>(() => musicDownloadRecordSave(record), find);
    const isRecorded = await new GuardedCall().run(save, {
      change: `下载${MusicName}`,
      failure: '下载记录保存失败，请稍后重试!',
    });
    if (!isRecorded) runInAction(() => this.downloaded.delete(MusicID));
  }
}

let latest: MusicDownloads | undefined;

/** A download outlives its page, and the next one has to know of it. */
export function downloadsOf(UserCode?: string) {
  if (!latest || latest.UserCode !== UserCode) latest = new MusicDownloads(UserCode);
  return latest;
}
