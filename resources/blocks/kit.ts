/** Where the pictures lie that all screens are built with. */
export const kit = 'Texture/Common/kit/';
