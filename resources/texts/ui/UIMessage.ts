/** The buttons of the message box. */
export default {
  UIMessage_1: ['确定', '確定', 'Confirm'],
  UIMessage_2: ['取消', '取消', 'Cancel'],
};
