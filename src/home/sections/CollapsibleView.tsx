import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { Collapsible } from '@/ui/controls/Collapsible';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { homeCard } from './homeCard';
import { ToggleIconLabel } from './ToggleIconLabel';

const { baseStyle, colors } = appTheme;

type CollapsibleViewProps = {
  id: MessageKey;
  accessibilityLabelShow: MessageKey;
  accessibilityLabelHide: MessageKey;
  testID: string;
  testIdShowHide: string;
  /** Mounted, and so loaded, only while the section is open. */
  children: ReactNode;
};

const TOGGLE_TOUCH_MARGIN = { top: 10, bottom: 10, left: 30, right: 30 };

export const CollapsibleView = ({
  id,
  testID,
  testIdShowHide,
  children,
  ...labels
}: CollapsibleViewProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.card}>
      <View style={styles.titleRow}>
        <LocaleText id={id} accessibilityRole="header" testID={testID} style={styles.title} />
        <ToggleIconLabel
          isActive={isOpen}
          activeMessage="collapsibleView.toggle.hide"
          inactiveMessage="collapsibleView.toggle.show"
          accessibilityLabel={getMessage(
            isOpen ? labels.accessibilityLabelHide : labels.accessibilityLabelShow,
          )}
          testID={testIdShowHide}
          hitSlop={TOGGLE_TOUCH_MARGIN}
          onPress={() => setIsOpen(!isOpen)}
        />
      </View>
      <Collapsible collapsed={!isOpen}>
        <View style={styles.content}>{children}</View>
      </Collapsible>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { ...homeCard, padding: 0, overflow: 'hidden' },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(3),
    paddingHorizontal: size(4),
    paddingVertical: 10,
  },
  title: { ...baseStyle.secondaryHeaderTiemposMedium, flex: 1 },
  content: { borderTopWidth: 1, borderTopColor: colors.veryLightTone },
});
