import { screenIds } from '@/config/screenIds';
import { dismissAllModals, goToSingleScreen } from '@/navigation/moves';

const CLOSING_TIME = 500;

/** Closes everything and lets the splash screen decide anew where the member belongs. */
export const startAfresh = async (): Promise<void> => {
  await dismissAllModals();
  await new Promise<void>((resolve) => setTimeout(resolve, CLOSING_TIME));
  await goToSingleScreen(screenIds.SPLASHSCREEN);
};
