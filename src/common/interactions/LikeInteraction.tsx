import { StyleSheet, Text } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { formatLargeNumbers } from '@/ui/numbers/formatLargeNumbers';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { type InteractionButtonProps, InteractionFace, labelStyle } from './InteractionFace';

const { colors, icons } = appTheme;
const ICON_SIZE = 18;

type LikeInteractionProps = InteractionButtonProps & { count?: number };

export const LikeInteraction = ({ showText, count = 0, centerChildren, ...button }: LikeInteractionProps) => {
  const { isActive, disabled } = button;
  const hasCount = count > 0;
  return (
    <InteractionFace
      {...button}
      centerChildren={centerChildren || !hasCount}
      icon={isActive ? icons.likedIcon : icons.likeIcon}
      iconSize={ICON_SIZE}
      accessibilityLabel={getMessage('communityDetail.likeAccessibility')}
    >
      {showText && (
        <Text style={labelStyle(isActive)}>
          {getMessage(isActive ? 'interactions.cta.unlike' : 'interactions.cta.like')}
        </Text>
      )}
      {hasCount && (
        <Text
          testID={testIds.NUMBER_OF_LIKES}
          style={[labelStyle(isActive), !centerChildren && styles.atEnd, disabled && styles.disabled]}
        >
          {formatLargeNumbers(count)}
        </Text>
      )}
    </InteractionFace>
  );
};

const styles = StyleSheet.create({ atEnd: { marginLeft: 'auto' }, disabled: { color: colors.lightTone } });
