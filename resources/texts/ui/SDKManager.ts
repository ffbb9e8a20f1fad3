/** What rewarded videos answer, wherever one is asked for. */
export default {
  SDKManager_t_1: ['广告正在加载中，请稍等', '影片載入中，請稍候', 'Advertisement is loading, please wait a moment'],
};
