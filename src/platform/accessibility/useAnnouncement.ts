import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { isiOS } from '../system/platformFlags';

/** Lets VoiceOver say what has appeared: iOS has no live regions, which do this elsewhere. */
export const useAnnouncement = (text: string): void => {
  useEffect(() => {
    // After what it is saying, such as the name of the button just pressed.
    if (isiOS && text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
};
