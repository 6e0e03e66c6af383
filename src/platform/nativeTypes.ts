/** What is handed to another app. `Url` is already URI-encoded. */
export interface ShareContent {
  Title: string;
  Text: string;
  Url: string;
  ImageUrl?: string;
}

/** 1 WeChat friend, 2 WeChat Moments, 3 Weibo, 4 QQ, 5 QQ zone. */
export type SharePlatform = 1 | 2 | 3 | 4 | 5;

export interface WeChatProfile {
  /** -1: the sign-in failed, and the rest is absent. */
  Code?: number;
  openid: string;
  unionid: string;
  nickname: string;
  headimgurl: string;
}

/** Where the video lies in the overlay picture. */
export interface VideoRange {
  imageWidth: number;
  imageHeight: number;
  left: number;
  top: number;
  width: number;
  height: number;
  isVertical: boolean;
  /** The longest clip, in seconds. */
  duration: number;
}

export interface VideoComposeOptions extends Omit<VideoRange, 'duration'> {
  /** The length of the clip in whole seconds. */
  duration: string;
  marginLeft: string;
}

/** A whole poster, which the phone draws over the video by itself. */
export interface VideoTemplateRequest {
  videoPath: string;
  title: string;
  subTitle: string;
  qrCode: string;
  musicPath: string | null;
  userInfo: {
    User: { FaceUrlPath: string; Name: string; CustomerService: { WorkPhone: string } };
  };
  titleColor: string;
  subtitleColor: string;
  qrCodeIsLocal: boolean;
}

/** 0 is success. */
type Composed = Promise<{ code: number }>;

/** The part of the app that is written for the phone itself. */
export interface NativeModule {
  getAppVersion(): Promise<{ version: string }>;

  /** Push messages; a phone without them has none of these four. */
  setTagsWithAlias?(tags: string[], alias: string): Promise<unknown>;
  deleteAlias?(): Promise<unknown>;
  cleanTags?(): Promise<unknown>;
  setBadge?(unread: number): Promise<unknown>;

  callPhone(number: string): Promise<unknown>;
  openBrowser(address: string): Promise<unknown>;
  shareToPlatform(content: ShareContent, platform: SharePlatform): Promise<unknown>;
  thirdLogin(): Promise<WeChatProfile | { Code: -1 }>;

  /** These answer when the payment screen closes, whatever came of it. */
  invokeUPPay(TNCode: string): Promise<unknown>;
  invokeApplePay(TNCode: string): Promise<unknown>;
  invokeAndroidPay(TNCode: string, seType: string): Promise<unknown>;
  invokeBizPay(address: string): Promise<unknown>;
  alipayInterceptorWithUrl(address: string): Promise<unknown>;

  /** A slash and the JSON text of what web views opened from now on tell about the app. */
  setUserAgent(agent: string): Promise<unknown>;
  /** The SDK that reads the device: never before the user has consented. */
  MobSDKInit(): Promise<unknown>;
  submitMobSDKInfo(): Promise<unknown>;

  /** Answers the path of the chosen video, or nothing. */
  chooseVideo(): Promise<string | undefined>;
  /** Uploads a video; without a `VideoURL` it failed. Without a cover it gets one from the video. */
  getVideoFileID(
    path: string,
    signature: string,
    cover: string | null,
  ): Promise<{ VideoURL?: string; VideoId?: string }>;
  /** These put a composed video into the album. */
  synthesisVideo(options: VideoComposeOptions, video: string, overlay: string): Composed;
  progressWithVideoPath(request: VideoTemplateRequest): Composed;
  progressWithVideoPath(video: string, overlay: string, range: VideoRange): Promise<unknown>;
  SaveVideoWithJson(request: VideoTemplateRequest): Promise<unknown>;
}
