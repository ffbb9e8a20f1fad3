/** The seven days of the check-in. */
export default {
  SignParticularItem_n_3: ['今天已经签到了，明天再来吧！', '今天已經簽到了，明天再來吧！', 'You have already signed in today, come back tomorrow!'],
  SignParticularItem_n_4: ['请先完成前几天的签到！', '請先完成前幾天的簽到！', 'Please sign in for the previous days first!'],
  SignParticularItem_n_5: ['当前奖励已领取！', '此獎勵已領取！', 'Current reward has been claimed!'],
  SignParticularItem_n_6: ['此视频奖励已领取！', '此影片獎勵已領取！', 'Current ad reward has been claimed!'],
  SignParticularItem_n_7: ['请先签到相应的天数！', '請先簽到相應的天數！', 'Please sign in for the corresponding number of days first!'],
  SignParticularItem_n_8: ['第\n{0}天', '第\n{0}天', 'Day\n{0}'],
};
