import { type ActivityIndicatorProps, ActivityIndicator as Indicator } from 'react-native';
import { getMessage } from '@/messages/catalogue';

/** The phones name theirs by themselves. */
export const ActivityIndicator = (props: ActivityIndicatorProps) => (
  <Indicator aria-label={getMessage('general.loading')} {...props} />
);
