import type { TestProject } from 'vitest/node';
import { findChromium } from './findChromium';

/**
 * Once before all tests in the page: they start together, and a machine installs one thing at a time. Where no browser can be had,
 * they are skipped, and the last line of the run says so; only where everything is to be checked (CI) the run fails.
 */
export async function setup({ config }: TestProject): Promise<(() => void) | undefined> {
  try {
    await findChromium();
  } catch (error) {
    if (process.env.CI) throw error;
    // No test has such a name.
    config.testNamePattern = /$^/;
    return () => console.warn(`The tests in the page did NOT run. ${(error as Error).message}`);
  }
}
