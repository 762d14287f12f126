import { iconNames } from '@/ui/icons/iconNames';

const emotion = <Name extends string, Icon extends string>(id: number, name: Name, icon: Icon) =>
  ({ id, icon, title: `weighInEmotion.${name}.title`, text: `weighInEmotion.${name}.text` }) as const;

/** From the best to the worst; a weigh-in's `emotion` is the id. */
export const weighInEmotions = [
  emotion(0, 'thrilled', iconNames.EMOTION_THRILLED),
  emotion(1, 'pleased', iconNames.EMOTION_PLEASED),
  emotion(2, 'disappointed', iconNames.EMOTION_DISAPOINTED),
  emotion(3, 'frustrated', iconNames.EMOTION_FRUSTRATED),
  emotion(4, 'upset', iconNames.EMOTION_UPSET),
] as const;

export type Emotion = (typeof weighInEmotions)[number];
