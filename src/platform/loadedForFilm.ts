/** What the user is told when the network is the reason. */
export const LOST = '视频上传失败，可能网络不佳，请稍后再试！';

/** Code that loads when it is first needed, which may fail like every request. */
export const loaded = <Module>(module: Promise<Module>) =>
  module.catch(() => {
    throw new Error(LOST);
  });
