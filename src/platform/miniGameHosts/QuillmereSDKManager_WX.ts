import type { VideoReply } from './PublisherSDK';
import { QuillmereSDKManager } from './QuillmereSDKManager';
import type { VideoAnswer } from './VideoAnswer';

/** The publisher's services on WeChat: whoever asked for a video hears whether it was watched to the end. */
export class QuillmereSDKManager_WX extends QuillmereSDKManager {
  protected override onVideoClosed({ isEnded }: VideoReply, answer: VideoAnswer<string | boolean>): void {
    answer.succeed(!!isEnded);
  }
}
