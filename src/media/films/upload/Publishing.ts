import { makeAutoObservable } from 'mobx';
import { Creation } from '@/components/load/Creation';
import { storage } from '@/globals';
import { answerOf, changeOrFail, Refused } from '@/net/answers';
import { VideoTranscoding } from '@/net/VideoTranscoding';
import type { ChosenFilm } from '@/platform/films';
import { uploadFilm } from '@/platform/uploadFilm';
import { settings } from '@/settings';
import { adviserCodes } from '../adviserCodes';
import type { VideoSaveRequest } from '../records';
import { signatureGet, videoByCondition, videoByIDGet, videoCU } from '../requests';

const SIGNATURE = { key: 'SIGNATURE' };
const SIGNATURE_MS = 48 * 60 * 60 * 1000;

async function getSignature(): Promise<string> {
  const stored = await storage.load<string>(SIGNATURE).catch(() => '');
  if (stored) return stored;
  const data = await answerOf(signatureGet);
  await storage.save({ ...SIGNATURE, data, expires: SIGNATURE_MS });
  return data;
}

/** The upload itself has no limit: a film takes as long as the network needs. */
async function getVideoFileID(
  { path }: ChosenFilm,
  onSent: (part: number) => void,
): Promise<string> {
  const signature = await getSignature();
  try {
    const serviceUrl = settings.filmServiceUrl;
    const { VideoURL, VideoId } = await uploadFilm({ path, signature, serviceUrl, onSent });
    if (VideoURL && VideoId) return VideoId;
    throw new Error('上传腾讯云视频平台无视频链接返回，请稍后再试！');
  } catch (error) {
    // The signature itself may be the reason.
    await storage.remove(SIGNATURE);
    throw new Refused((error as Error).message);
  }
}

/** Where a film stands in the library that was saved without an answer; nothing when it is not there. */
async function findSaved({ Title, FileID, UserCode, PersonCode }: VideoSaveRequest) {
  const { VideoList = [] } = await answerOf((signal) =>
    videoByCondition(
      {
        Title,
        PageCount: 1,
        PageSize: 100,
        IsOwnVideo: true,
        ...adviserCodes({ UserCode, PersonCode }),
      },
      signal,
    ),
  );
  for (const { ID } of VideoList.filter((one) => (one.Title ?? '') === Title)) {
    const { VideoDetail } = await answerOf((signal) => videoByIDGet({ ID }, signal));
    if (VideoDetail?.FileID === FileID) return ID;
  }
  return undefined;
}

/**
 * Brings one film into the library. Each step that was answered is done for good: another attempt
 * neither uploads the film again nor gives it a second entry.
 */
export class Publishing {
  /** Which part of the film has gone out, from 0 to 1. */
  sent = 0;
  private uploaded?: { film: ChosenFilm; VideoId: string; isReady?: boolean } = undefined;
  private readonly entry = new Creation(
    async (request: VideoSaveRequest): Promise<number | null> => {
      await changeOrFail(() => videoCU(request));
      return null;
    },
    findSaved,
  );

  constructor() {
    makeAutoObservable<this, 'uploaded' | 'entry'>(
      this,
      { uploaded: false, entry: false, isUncertain: false },
      { autoBind: true },
    );
  }

  /** Whether the library may have a film of which the adviser was told that it failed. */
  get isUncertain() {
    return this.entry.isUncertain;
  }

  /** Without a film only what is said about it is saved. */
  async run(film: ChosenFilm | undefined, requestOf: (FileID?: string) => VideoSaveRequest) {
    const FileID = film && (await this.upload(film));
    return this.uploadVideoToServer(requestOf(FileID));
  }

  private tellSent(part: number) {
    this.sent = part;
  }

  private async upload(film: ChosenFilm) {
    this.sent = 0;
    if (this.uploaded?.film !== film)
      this.uploaded = { film, VideoId: await getVideoFileID(film, this.tellSent) };
    const { uploaded } = this;
    if (!uploaded.isReady) {
      await changeOrFail((ending) => VideoTranscoding.execute(uploaded.VideoId, ending));
      uploaded.isReady = true;
    }
    return uploaded.VideoId;
  }

  private async uploadVideoToServer(request: VideoSaveRequest) {
    try {
      if (request.ID !== null) return await changeOrFail(() => videoCU(request));
      const { made, from } = await this.entry.run(request);
      if (from === request) return {};
      // The adviser may have changed something since.
      const ID = made ?? (await findSaved(from)) ?? null;
      return await changeOrFail(() => videoCU({ ...request, ID }));
    } catch (error) {
      // Nothing else may tell that the film was not made ready.
      if (error instanceof Refused) delete this.uploaded?.isReady;
      throw error;
    }
  }
}
