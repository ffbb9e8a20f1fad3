/** Each language has its own folders of pictures with writing on them: quality badges, spell icons, item icons. */
export default {
  Const_1: ['Texture/Common/quality/', 'Texture_zh_tw/Common/quality/', 'Texture_en/Common/quality/'],
  Const_2: ['Texture/DaoismIcon/', 'Texture_zh_tw/DaoismIcon/', 'Texture_en/DaoismIcon/'],
  Const_3: ['Texture/PropIcon/', 'Texture_zh_tw/PropIcon/', 'Texture_en/PropIcon/'],
};
