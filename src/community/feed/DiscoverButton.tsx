import type { Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import { tileFace } from './ListIconTile';

const { baseStyle, colors } = appTheme;

export const DiscoverButton = ({ onPress, elementRef }: { onPress: () => void; elementRef?: Ref<View> }) => (
  <Button
    accessibilityLabel={getMessage('communityGroups.discoverMoreAccessibility')}
    testID={testIds.COMMUNITY_DISCOVER_GROUPS}
    elementRef={elementRef}
    onPress={onPress}
    style={styles.place}
    backgroundStyle={styles.tile}
  >
    <View style={styles.badge}>
      <Icon name={iconNames.PLUS} size={size(4)} color={colors.white} />
    </View>
    <Text style={styles.label}>{getMessage('communityGroups.discoverMore')}</Text>
  </Button>
);

const styles = StyleSheet.create({
  place: { justifyContent: 'flex-end', paddingTop: size(4) },
  tile: { ...tileFace, alignItems: 'center', minWidth: size(28), minHeight: size(14), padding: size(2) },
  badge: { ...circle(size(7)), marginTop: -size(6), marginBottom: size(1), backgroundColor: colors.brandRed },
  label: { ...baseStyle.primaryFootnote, textAlign: 'center' },
});
