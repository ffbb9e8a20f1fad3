/** The device's own store of texts. `set` throws when the device has no room left; what stood there then stays. */
export interface DeviceStore {
  get(key: string): string | null;
  set(key: string, text: string): void;
  remove(key: string): void;
  clear(): void;
}
