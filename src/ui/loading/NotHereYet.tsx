import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { screenIds } from '@/config/screenIds';
import { getMessage } from '@/messages/catalogue';
import { navigation } from '@/navigation/layer';
import { goToSingleScreen } from '@/navigation/moves';
import { TextButton } from '../buttons/TextButton';
import { Icon } from '../icons/Icon';
import { iconNames } from '../icons/iconNames';
import { appTheme } from '../theme/appTheme';
import { circle } from '../theme/circle';
import { size } from '../theme/size';

const { baseStyle, colors } = appTheme;

export type NotHereYetProps = { componentId: string; unmountWhenDisappeared?: boolean; children?: ReactNode };

const leave = (componentId: string) =>
  void navigation
    .pop(componentId)
    .catch(() => navigation.dismissModal(componentId))
    .catch(() => goToSingleScreen(screenIds.SPLASHSCREEN));

/** Stands in for screens that are still being made. */
export const NotHereYet = ({ componentId, unmountWhenDisappeared: isTabRoot, children }: NotHereYetProps) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[baseStyle.pageContainer, styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={styles.circle}>
        <Icon name={iconNames.CHEFS_HAT} size={size(12)} color={colors.brandRed} />
      </View>
      <Text accessibilityRole="header" style={[baseStyle.strong, styles.text]}>
        {getMessage('notHereYet.title')}
      </Text>
      <Text style={[baseStyle.primaryElegant, styles.text]}>{getMessage('notHereYet.description')}</Text>
      {children}
      {!isTabRoot && (
        <TextButton
          type="primary"
          text={getMessage('notHereYet.goBack')}
          style={styles.button}
          onPress={() => leave(componentId)}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: size(4), paddingHorizontal: size(8) },
  circle: { ...circle(size(24)), marginBottom: size(2), backgroundColor: colors.warmTone },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: size(4) },
});
