import {
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import type { CommunityGroup } from '@/common/tiles/posts/records';
import { getMessage } from '@/messages/catalogue';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { cardShadow } from '@/ui/theme/cardShadow';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

type ListIconTileProps = {
  item: CommunityGroup;
  onPress: (item: CommunityGroup) => void;
  showJoined?: boolean;
  imageUrl?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  joinedButtonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  imageStyle?: StyleProp<ImageStyle>;
};

/** A group: its picture and name. */
export const ListIconTile = ({
  item,
  onPress,
  showJoined,
  imageUrl = item.icon,
  testID,
  ...look
}: ListIconTileProps) => {
  const isMarked = Boolean(showJoined && item.hasJoined);
  return (
    <Button
      accessibilityLabel={getMessage('communityGroups.groupNameAccessibility', { NAME: item.name })}
      accessibilityState={isMarked ? { selected: true } : undefined}
      testID={testID}
      onPress={() => onPress(item)}
      style={[styles.place, look.style]}
      backgroundStyle={[styles.tile, isMarked && styles.markedTile]}
    >
      <Image source={imageUrl ? { uri: imageUrl } : undefined} style={[styles.picture, look.imageStyle]} />
      <Text numberOfLines={3} style={[styles.name, look.textStyle]}>
        {item.name}
      </Text>
      {isMarked && (
        <View style={[styles.badge, look.joinedButtonStyle]}>
          <Icon name={iconNames.CHECKMARK} size={size(3)} color={colors.white} />
        </View>
      )}
    </Button>
  );
};

export const tileFace = {
  ...cardShadow,
  borderWidth: 1,
  borderColor: colors.veryLightTone,
  borderRadius: size(3),
  backgroundColor: colors.primaryLight,
};

const styles = StyleSheet.create({
  place: { width: size(40) },
  tile: {
    ...tileFace,
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(2),
    minHeight: size(20),
    paddingHorizontal: size(3),
  },
  markedTile: { borderTopRightRadius: size(1) },
  picture: { ...circle(size(8)), backgroundColor: colors.warmTone },
  name: { ...baseStyle.primaryFootnote, flex: 1 },
  badge: {
    ...circle(size(5)),
    position: 'absolute',
    top: size(1),
    right: size(1),
    backgroundColor: colors.green500,
  },
});
