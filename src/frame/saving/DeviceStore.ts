/** The device's own store of texts. `set` throws when the device has no room left; what stood there then stays. */
export interface DeviceStore {
  get(key: string): string | null;
  set(key: string, text: string): void;
  remove(key: string): void;
  clear(): void;
}

/** A device that lasts as long as these records are kept. */
export const storeIn = (records: Map<string, string>): DeviceStore => ({
  get: key => records.get(key) ?? null,
  set: (key, text) => void records.set(key, text),
  remove: key => void records.delete(key),
  clear: () => records.clear(),
});
