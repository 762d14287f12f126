import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getMessage } from '@/messages/catalogue';
import { LocaleText } from '@/ui/controls/LocaleText';
import { PageHeader } from '@/ui/header/PageHeader';
import { appTheme } from '@/ui/theme/appTheme';
import { column } from '@/ui/theme/column';
import { size } from '@/ui/theme/size';
import type { SupportStatement } from '@/weighin/records';
import { ExpandableSection } from './ExpandableSection';

const { baseStyle, colors } = appTheme;

type VirtualConsultantProps = { personalSupportFeedbackStatements?: SupportStatement[] };

/** Advice after a weigh-in, by how the member feels. */
export const VirtualConsultant = ({
  personalSupportFeedbackStatements: statements = [],
}: VirtualConsultantProps) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <PageHeader
        type="subPage"
        leftButtonType="back"
        text={getMessage('appNavigationLinks.virtualConsultant')}
      />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: size(8) + bottom }]}>
        <LocaleText id="virtualConsultant.header" accessibilityRole="header" style={styles.heading} />
        <LocaleText id="virtualConsultant.description" style={styles.description} />
        {statements.map((statement, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: statements have no id, and never change while shown
          <ExpandableSection key={index} {...statement} />
        ))}
      </ScrollView>
    </View>
  );
};

const centred = { textAlign: 'center', marginHorizontal: size(5) } as const;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.warmTone },
  content: { ...column, gap: size(3), paddingTop: size(6) },
  heading: { ...baseStyle.strong, ...centred, color: colors.brandRed },
  description: { ...baseStyle.primaryOriginal, ...centred, marginBottom: size(3) },
});
