import hint from '#texts/ui/UIHint';
import load from '#texts/ui/UILoad';
import message from '#texts/ui/UIMessage';
import { gatherTexts } from './gatherTexts';

/** What can be read before all texts are there. */
export default gatherTexts({ load, hint, message } as unknown as Parameters<typeof gatherTexts>[0]);
