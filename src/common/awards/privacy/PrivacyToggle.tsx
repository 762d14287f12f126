import type { ReactNode } from 'react';
import { type Insets, StyleSheet, Text } from 'react-native';
import { AccessLevel } from '@/auth/profile/privacy';
import type { PlainMessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { SwitchItem } from '@/ui/controls/SwitchItem';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, metrics } = appTheme;

export type PrivacyToggleProps = {
  privacySettingForType?: number;
  /** Spoken before the state: a screen has several of these. */
  subject?: PlainMessageKey;
  onChange: (accessLevel: number) => void;
  /** With it a switch; without it a padlock that leads to the settings. */
  switchTitle?: ReactNode;
  switchSectionHeader?: string;
  testID?: string;
  hitSlop?: Insets;
};

export const PrivacyToggle = ({
  privacySettingForType,
  subject,
  onChange,
  switchTitle,
  switchSectionHeader,
  testID,
  hitSlop,
}: PrivacyToggleProps) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const isPrivate = privacySettingForType === AccessLevel.PRIVATE;
  if (!isPrivate && privacySettingForType !== AccessLevel.PUBLIC) return null;
  const state = isPrivate ? 'private' : 'public';
  const spokenState = getMessage(`privacyToggle.accessibility.${state}`);
  const label = subject ? `${getMessage(subject)}, ${spokenState}` : spokenState;

  if (!switchTitle) {
    return (
      <IconButton
        icon={isPrivate ? iconNames.CLOSED_PADLOCK : iconNames.UNLOCKED_PADLOCK}
        iconSize={isPrivate ? metrics.iconSize : size(6)}
        iconColor={colors.primaryDark}
        contentContainerStyle={styles.padlock}
        {...(hitSlop && { hitSlop })}
        accessibilityLabel={label}
        accessibilityHint={getMessage('privacyToggle.accessibility.privacyHint')}
        onPress={() => goToPage('hv.settings')}
      />
    );
  }
  return (
    <>
      {switchSectionHeader ? <Text style={baseStyle.formal}>{switchSectionHeader}</Text> : null}
      <SwitchItem
        title={switchTitle}
        actionTitle={getMessage(`privacyToggle.${state}Label`)}
        isActive={isPrivate}
        accessibilityLabel={label}
        onPress={() => onChange(isPrivate ? AccessLevel.PUBLIC : AccessLevel.PRIVATE)}
        testID={testID}
      />
    </>
  );
};

const styles = StyleSheet.create({ padlock: { width: size(6), height: size(6), justifyContent: 'center' } });
