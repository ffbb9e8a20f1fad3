/** The two hex digits of each small number, made once: records can have a hundred thousand characters. */
const PAIRS = Array.from({ length: 0x100 }, (_, unit) => unit.toString(16).padStart(2, '0'));

/**
 * Keeps the stored records from being read or changed by eye. It is a scrambling, no encryption: the same text always looks
 * the same, so that a key is found again.
 */
export class StorageSecuritySimple {
  private readonly secretKey: string;

  constructor(seed: string) {
    this.secretKey = this.generateSecureKey(seed);
  }

  generateSecureKey(text: string): string {
    let hash = 0;
    for (let i = 0; i < text.length; i++) hash = (Math.imul(hash, 31) + text.charCodeAt(i)) | 0;
    return Math.abs(hash).toString(36).padStart(16, '0');
  }

  /** Two hex digits for a character; what needs more is marked with "~" and has four. */
  encrypt(text: string): string {
    let hex = '';
    for (let i = 0; i < text.length; i++) {
      const unit = text.charCodeAt(i) ^ this.secretKey.charCodeAt(i % 16);
      hex += PAIRS[unit] ?? `~${unit.toString(16).padStart(4, '0')}`;
    }
    return btoa(hex);
  }

  decrypt(stored: string): string {
    const hex = atob(stored);
    const units: string[] = [];
    for (let at = 0; at < hex.length; ) {
      const wide = hex[at] === '~';
      const end = at + (wide ? 5 : 2);
      const unit = Number.parseInt(hex.slice(wide ? at + 1 : at, end), 16);
      units.push(String.fromCharCode(unit ^ this.secretKey.charCodeAt(units.length % 16)));
      at = end;
    }
    return units.join('');
  }

  encryptKey(key: string): string {
    return this.encrypt(key);
  }
}
