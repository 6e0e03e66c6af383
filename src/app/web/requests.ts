/*
 * Typed call for one video's details; either level may be absent.
 */
import { serviceCall } from '../../net/facade';

export const videoById = serviceCall<
  { VideoDetail?: { OutVideoDetail?: object } },
  { ID: string | number }
>('Channel.VideoByIDGet');
