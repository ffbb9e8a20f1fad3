/** Regions and scripts that write Chinese in the simplified way. */
const SIMPLIFIED = /^zh-(hans|cn|sg|my)\b/;

/** What the browser's user reads best, as the game wants to hear it: "zh_cn", "zh_tw", "en_us", "fr". */
export function deviceLanguage(preferred: readonly string[]): string {
  const language = (preferred[0] ?? 'en').toLowerCase();
  if (!language.startsWith('zh')) return language.replaceAll('-', '_');
  if (language === 'zh') return 'zh';
  return SIMPLIFIED.test(language) ? 'zh_cn' : 'zh_tw';
}
