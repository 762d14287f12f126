import { StyleSheet, View } from 'react-native';
import type { PlainMessageKey } from '@/messages/catalogue';
import { EditMenu } from '@/ui/dialogs/EditMenu';
import { MenuItem, type MenuItemLabel } from '@/ui/dialogs/MenuItem';
import { appTheme } from '@/ui/theme/appTheme';

const { colors, metrics } = appTheme;

export type Option = { label: MenuItemLabel; onPress: () => void; disabled?: boolean; testID?: string };

type OptionsMenuProps = {
  showing: boolean;
  onClose: () => void;
  titleLocale: PlainMessageKey;
  options: Option[];
};

/** Slides in over the foot of the day. */
export const OptionsMenu = ({ showing, onClose, titleLocale, options }: OptionsMenuProps) => (
  <EditMenu
    showing={showing}
    onClose={onClose}
    titleLocale={titleLocale}
    closedPositionY={metrics.screenHeight}
    accessibilityElementsHidden={!showing}
    importantForAccessibility={showing ? 'auto' : 'no-hide-descendants'}
    menuItemsContainerStyle={styles.items}
    menuItems={
      <View>
        {options.map((option) => (
          <MenuItem key={option.label} {...option} />
        ))}
      </View>
    }
  />
);

const styles = StyleSheet.create({
  items: { backgroundColor: colors.primaryLight },
});
