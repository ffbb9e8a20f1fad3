import { vell } from '#frame/vell';

/** Fills the placeholders of a text. One without a value stays as it is, and what is put in is not filled again. */
export class FormatTool {
  /** "{0}/{1}" with 5 and 10 becomes "5/10". */
  static FormatString(text: string | null | undefined, ...values: unknown[]): string {
    if (!text) {
      vell.log.error('format is null');
      return '';
    }
    return FormatTool.Format(text, values);
  }

  /** The same from a list, or by name: "{name}" with { name: 'Axe' }. */
  static Format(text: string, values: readonly unknown[] | Record<string, unknown>): string {
    const placeholder = Array.isArray(values) ? /\{(0|[1-9]\d*)\}/g : /\{(\w+)\}/g;
    const given = values as Record<string, unknown>;
    return text.replace(placeholder, (written, name: string) =>
      Object.hasOwn(given, name) && given[name] !== undefined ? String(given[name]) : written,
    );
  }
}
