import { StyleSheet, Text, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { LocaleText } from '@/ui/controls/LocaleText';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { Requirement } from './passwordRequirements';

const { baseStyle, colors } = appTheme;

export const PasswordStrengthFeedback = ({ requirements }: { requirements: Requirement[] }) => (
  <View ref={maskSensitiveView} collapsable={false} style={styles.panel}>
    <LocaleText id="passwordStrengthFeedback.title" style={baseStyle.formal} />
    {requirements.map(({ text, isMet }) => (
      <View
        key={text}
        accessible
        role="img"
        aria-label={getMessage(`passwordStrengthFeedback.${isMet ? 'met' : 'unmet'}`, { REQUIREMENT: text })}
        style={styles.row}
      >
        <Icon
          name={isMet ? iconNames.CHECKMARK : iconNames.CROSS}
          size={size(4)}
          color={isMet ? colors.success : colors.error}
        />
        <Text style={[styles.text, !isMet && styles.unmet]}>{text}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  panel: { marginTop: size(4), padding: size(4), borderRadius: size(1), backgroundColor: colors.warmTone100 },
  row: { flexDirection: 'row', alignItems: 'center', gap: size(3), marginTop: size(2) },
  text: { ...baseStyle.formalOriginal, flexShrink: 1 },
  unmet: { color: colors.darkTransparent },
});
