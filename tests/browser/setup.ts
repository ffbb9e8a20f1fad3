import { findChromium } from './findChromium';

/** Once before all tests in the page: they start together, and a machine installs one thing at a time. */
export const setup = async (): Promise<void> => void (await findChromium());
