/**
 * Describes the publisher's calls as types. Ask puts the reply callback behind the question's own
 * arguments, so upAdvertisement takes 'show' or 'close' and then the reply. Callbacks must cope
 * with an undefined reply.
 */
type Ask<Question extends unknown[], Reply = unknown> = (...args: [...Question, (reply?: Reply) => void]) => void;

export interface VideoReply {
  state?: string;
  isEnded?: boolean;
  msg?: string;
}

/** The publisher's object `qlx`. Each device offers a part of it. */
export interface PublisherSDK {
  createRole?: Ask<[{ server_id: number; server_name: string; role_name: string }]>;
  getQlxUserInfo?: Ask<[], { user?: { openid: string } }>;
  createVideoAd?: Ask<[{ videoID: string }], VideoReply>;
  adNameReward?: Ask<[{ ad_name: string; ad_is_reward: boolean; level?: number }]>;
  addShortcut?: Ask<[], { code: number }>;
  upAdvertisement?: Ask<['show' | 'close']>;
  /**
   * Takes a result and a reply, or the reply alone; Ask can't express this choice, so it is
   * spelled out.
   */
  gameLevel?(
    level: number,
    ...more: [result: string, reply: (reply?: unknown) => void] | [reply: (reply?: unknown) => void]
  ): void;
  gameGrade?: Ask<[grade: number]>;
  upUserEventVal?: Ask<[Record<string, string | number>]>;
  userBelongTest?: Ask<[{ belong_num: number }]>;
  getData?: Ask<[], unknown>;
  setData?: Ask<[data: unknown], { code?: unknown }>;
}
