/** What the page says around the videos that earn a reward. */
export default {
  PageHost_1: ['影子戏《夜行》', '影子戲《夜行》', 'A shadow play: The Night Parade'],
  PageHost_2: ['{0} 秒后可领奖励', '{0} 秒後可領獎勵', 'Reward in {0} s'],
  PageHost_3: ['现在关闭，没有奖励', '現在關閉，沒有獎勵', 'Close now without the reward'],
  PageHost_4: ['没有网络，视频无法播放，请稍后再试', '沒有網路，影片無法播放，請稍後再試', "You are offline, so the video can't play. Please try again later"],
};
