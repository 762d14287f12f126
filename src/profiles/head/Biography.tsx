import { StyleSheet, Text, View } from 'react-native';
import { QuotationBlock } from '@/common/tiles/blocks/QuotationBlock';
import { getMessage } from '@/messages/catalogue';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { escapeHtml } from '@/ui/richText/escapeHtml';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

export const getBiography = (biography: string | undefined, isOwnUserProfile: boolean) => {
  if (biography) return `${biography}\n`;
  return isOwnUserProfile ? getMessage('profileHeader.bioPlaceholder') : undefined;
};

type Props = { biography?: string; isOwnUserProfile: boolean };

export const Biography = ({ biography, isOwnUserProfile }: Props) => {
  const text = getBiography(biography, isOwnUserProfile);
  if (!text) return null;
  return isOwnUserProfile ? (
    <Text ref={maskSensitiveView} testID={testIds.PROFILE_BIOGRAPHY} style={styles.own}>
      {text.trimEnd()}
    </Text>
  ) : (
    <View ref={maskSensitiveView} collapsable={false} style={styles.quoted}>
      <QuotationBlock content={{ quotation: escapeHtml(text) }} />
    </View>
  );
};

const styles = StyleSheet.create({
  own: { ...appTheme.baseStyle.primaryOriginal, marginHorizontal: size(4), marginBottom: size(6) },
  quoted: { marginBottom: size(2) },
});
