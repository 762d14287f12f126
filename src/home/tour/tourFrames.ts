import type { RefObject } from 'react';
import type { View } from 'react-native';
import { getOnboardingTourTabIndexForStep, type QuickTourStep, QuickTourSteps } from './quickTourSteps';
import type { Frame } from './spotlight';

/** What the tour points at. `page` begins in the window's corner, as the tour's own layer does. */
export type TourAnchors = Record<'page' | 'avatar' | 'bell', RefObject<View | null>> & {
  tabs: ReadonlyMap<number, View | null>;
};

const measure = (view?: View | null) =>
  new Promise<Frame | undefined>((resolve) => {
    if (view) view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height }));
    else resolve(undefined);
  });

const anchorOf = (step: QuickTourStep, { avatar, bell, tabs }: TourAnchors) => {
  if (step === QuickTourSteps.PROFILE) return avatar.current;
  if (step === QuickTourSteps.NOTIFICATIONS) return bell.current;
  return tabs.get(getOnboardingTourTabIndexForStep(step));
};

/** Where a step's subject is drawn just now; nothing for a step without one. */
export const measureStep = async (step: QuickTourStep, anchors: TourAnchors): Promise<Frame | undefined> => {
  const [frame, origin] = await Promise.all([
    measure(anchorOf(step, anchors)),
    measure(anchors.page.current),
  ]);
  if (!frame || !origin || !(frame.width > 0 && frame.height > 0)) return undefined;
  // Android may count from below its status bar.
  return { ...frame, x: frame.x - origin.x, y: frame.y - origin.y };
};
