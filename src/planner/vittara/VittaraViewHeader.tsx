import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { PlainMessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TransparentModal } from '@/ui/dialogs/TransparentModal';
import { IconButton } from '@/ui/icons/IconButton';
import { type IconName, iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { type CategoryLocaleKey, FoodCategoryContent } from '../explainer/FoodCategoryContent';

const { baseStyle, colors } = appTheme;

type VittaraViewHeaderProps = {
  title: PlainMessageKey;
  /** Which explainer the info button shows, and its icon and disc. */
  localeId: CategoryLocaleKey;
  modalIcon: IconName;
  modalIconColor: string;
  categoryAllowanceUsed?: string | number;
  categoryAllowanceAvailable?: number;
  children: ReactNode;
};

/** One section of the plan with its categories. */
export const VittaraViewHeader = ({
  title,
  localeId,
  modalIcon,
  modalIconColor,
  categoryAllowanceUsed = 0,
  categoryAllowanceAvailable = 0,
  children,
}: VittaraViewHeaderProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const [isExplained, setIsExplained] = useState(false);
  const CATEGORY = getMessage(title);
  return (
    <View>
      <View style={styles.band}>
        <Text accessibilityRole="header" style={styles.title}>
          {CATEGORY}
        </Text>
        <IconButton
          icon={iconNames.INFORMATION}
          iconSize={size(7)}
          iconColor={colors.brandRed}
          hitSlop={8}
          accessibilityLabel={getMessage('vittaraView.iconButtonAccessability', { CATEGORY })}
          onPress={() => setIsExplained(true)}
        />
      </View>
      {children}
      <TransparentModal visible={isExplained} enableWhiteBackground onClose={() => setIsExplained(false)}>
        <FoodCategoryContent
          localeId={localeId}
          iconProps={{ name: modalIcon, size: 36 }}
          color={modalIconColor}
          categoryAllowanceUsed={categoryAllowanceUsed}
          categoryAllowanceAvailable={categoryAllowanceAvailable}
        />
      </TransparentModal>
    </View>
  );
};

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: size(3),
    paddingHorizontal: size(4),
    paddingVertical: size(2),
    backgroundColor: colors.warmTone,
  },
  title: { ...baseStyle.strong, color: colors.brandRed, flexShrink: 1 },
});
