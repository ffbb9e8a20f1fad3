/** Before the game starts: newer resources are looked for and fetched. */
export default {
  update_tips_check_update: ['检查更新中', '檢查更新中', 'Checking for updates'],
  update_tips_update: ['更新中：', '更新中：', 'Updating: '],
  update_tips_new_version: ['发现新版本资源', '發現新版本資源', 'A new version is available'],
  update_tips_update_fail: ['更新失败', '更新失敗', 'Update failed'],
  update_tips_update_success: ['更新成功', '更新成功', 'Update complete'],
  update_tips_force: ['当前版本过旧，需要下载新的安装包才能进行游戏，是否更新？', '目前版本過舊，需要下載新的安裝包才能進行遊戲，是否更新？', 'This version is too old to play. Update now?'],
  update_nowifi_tip: ['当前使用移动网络，将下载：', '目前使用行動網路，將下載：', 'You are on mobile data. Download size: '],
  common_prompt_title_sys: ['系统提示', '系統提示', 'System'],
};
