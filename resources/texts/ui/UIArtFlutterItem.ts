/** The words that jump up over a fighter, and the signs behind large numbers. */
export default {
  UIArtFlutterItem_1: ['闪避', '閃避', 'Dodge'],
  UIArtFlutterItem_2: ['免疫', '免疫', 'Immune'],
  UIArtFlutterItem_3: ['暴击', '爆擊', 'Critical'],
  UIArtFlutterItem_4: ['格挡', '格擋', 'Block'],
  UIArtFlutterItem_5: ['经验', '經驗', 'Exp'],
};
