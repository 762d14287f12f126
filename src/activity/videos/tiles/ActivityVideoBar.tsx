import { StyleSheet, Text, View } from 'react-native';
import { BookmarkButton } from '@/common/interactions/InteractionBar';
import { RelatedEntityKind } from '@/common/interactions/interactionKinds';
import { getMessage } from '@/messages/catalogue';
import { Button } from '@/ui/buttons/Button';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { MovessaVideo } from '../records';

const { baseStyle, colors, metrics } = appTheme;

type ActivityVideoBarProps = {
  data: MovessaVideo;
  /** Of "Add to Planner". */
  onPress: () => void;
  index: number;
  /** In a carousel its buttons say which video they belong to. */
  related?: boolean;
  disableButton?: boolean;
};

export const ActivityVideoBar = ({ data, onPress, index, related, disableButton }: ActivityVideoBarProps) => {
  const text = getMessage('activityVideoTile.tileBar.planner');
  const place = { INDEX: index + 1 };
  return (
    <View style={styles.bar}>
      <BookmarkButton
        // A list reuses its rows for other videos.
        key={data.id}
        article={data}
        type={RelatedEntityKind.MOVESSA_VIDEO}
        useAccessibilityTitle={related}
        accessibilityTitle={getMessage('activityVideoTile.a11y.bookmarkRelatedTile', place)}
        testID={testIds.ACTIVITY_VIDEO_TILE_BOOKMARK_BUTTON}
      />
      <Button
        accessibilityLabel={related ? getMessage('activityVideoTile.a11y.addRelatedTile', place) : text}
        testID={testIds.ACTIVITY_VIDEO_TILE_ADD_TO_PLANNER_BUTTON}
        disabled={disableButton}
        onPress={onPress}
        style={[styles.add, disableButton && styles.disabled]}
      >
        <Text style={[styles.label, disableButton && styles.disabledLabel]}>{text}</Text>
      </Button>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    overflow: 'hidden',
    marginBottom: size(4),
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: colors.lightTone,
    borderBottomLeftRadius: metrics.borderRadius,
    borderBottomRightRadius: metrics.borderRadius,
    backgroundColor: colors.primaryLight,
  },
  add: { width: '68%', justifyContent: 'center', borderLeftWidth: 1, borderLeftColor: colors.lightTone },
  disabled: { backgroundColor: colors.midTone },
  label: { ...baseStyle.formal, color: colors.brandRed, textAlign: 'center' },
  disabledLabel: { color: colors.primaryLight },
});
