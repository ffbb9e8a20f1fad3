/** What the player hears when his device is full. */
export default {
  StorageManager_1: ['设备空间不足，进度无法保存！', '裝置空間不足，進度無法儲存！', "The device is full: your progress can't be saved!"],
};
