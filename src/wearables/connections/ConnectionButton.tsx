import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { PlainMessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { cardShadow } from '@/ui/theme/cardShadow';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

type ConnectionButtonProps = {
  icon: ReactNode;
  /** The tracker's name. */
  connectionMessage: PlainMessageKey;
  /** Whether this tracker is the connected one. */
  connectedDevice: boolean;
  onPress: () => void;
};

export const ConnectionButton = ({
  icon,
  connectionMessage,
  connectedDevice,
  onPress,
}: ConnectionButtonProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const name = getMessage(connectionMessage);
  return (
    <Button
      accessibilityLabel={connectedDevice ? name + getMessage('connectionLanding.connectedA11y') : name}
      onPress={onPress}
      backgroundStyle={[styles.row, connectedDevice && styles.connectedRow]}
    >
      <View style={styles.tile}>{icon}</View>
      <View style={styles.texts}>
        <Text style={baseStyle.formal}>{name}</Text>
        {connectedDevice && <Text style={styles.connected}>{getMessage('connectionLanding.connected')}</Text>}
      </View>
      <Icon name={iconNames.CHEVRON_LARGE_RIGHT} size={size(4)} color={colors.primaryDark} />
    </Button>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(4),
    minHeight: size(16),
    padding: size(2),
    paddingRight: size(4),
    borderRadius: size(4),
    backgroundColor: colors.warmTone,
  },
  connectedRow: { backgroundColor: colors.green100 },
  tile: {
    ...cardShadow,
    width: size(12),
    height: size(12),
    borderRadius: size(4),
    backgroundColor: colors.white,
  },
  texts: { flex: 1 },
  connected: { ...baseStyle.primaryFootnote, color: colors.green500 },
});
