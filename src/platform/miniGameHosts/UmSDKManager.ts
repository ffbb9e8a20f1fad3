import { HostAdapter } from './HostAdapter';

/** The analytics `uma` that WeChat games carry. */
export interface Analytics {
  setOpenid?(id: string): void;
  trackEvent?(event: string, data?: object): void;
}

/** Tells the analytics who plays, and what happens. */
export class UmSDKManager extends HostAdapter<Analytics> {
  setOpenId(id: string): void {
    this.call('setOpenid', id);
  }

  trackEvent(event: string, data?: object): void {
    if (data) this.call('trackEvent', event, data);
    else this.call('trackEvent', event);
  }
}
