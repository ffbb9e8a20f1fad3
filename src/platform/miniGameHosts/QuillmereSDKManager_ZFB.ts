import { QuillmereSDKManager_WX } from './QuillmereSDKManager_WX';

/** The publisher's services on Alipay, which answer like those on WeChat. */
export class Quillmeresdkmanager_ZFB extends QuillmereSDKManager_WX {}
