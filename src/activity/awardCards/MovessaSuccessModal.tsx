import { Text, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { appTheme } from '@/ui/theme/appTheme';
import { ActivityGoalTypeStrings } from '../goals/records';
import { AwardPicture } from './AwardPicture';
import { cardStyles } from './cardStyles';

const { images } = appTheme;

const pictures = {
  Bronze: images.bronzeXM,
  Silver: images.silverXM,
  Gold: images.goldXM,
  Platinum: images.platinumXM,
};

type MovessaSuccessModalProps = { activityGoalType: number; openCards: () => void };

/** Congratulates on an award, and invites to the next. */
export const MovessaSuccessModal = ({ activityGoalType, openCards }: MovessaSuccessModalProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const name = ActivityGoalTypeStrings[activityGoalType];
  if (!name) return null;
  return (
    <View style={cardStyles.body}>
      <Text accessibilityRole="header" style={cardStyles.title}>
        {getMessage('successModal.congratulations')}
      </Text>
      <Text style={cardStyles.centredText}>{getMessage(`successModal.achieved${name}`)}</Text>
      <AwardPicture source={pictures[name]} />
      <Text style={cardStyles.centredText}>{getMessage(`successModal.nextAward${name}`)}</Text>
      <TextButton type="primary" text={getMessage(`successModal.cta${name}`)} onPress={openCards} />
    </View>
  );
};
