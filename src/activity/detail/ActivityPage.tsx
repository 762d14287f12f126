import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getMessage } from '@/messages/catalogue';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle } = appTheme;

type Props = {
  title?: string;
  bookmark: ReactNode;
  children: ReactNode;
  picker: ReactNode;
  onEdit?: () => void;
};

/** How the screens of an activity and of a video's entry are laid out. */
export const ActivityPage = ({ title, bookmark, children, picker, onEdit }: Props) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={baseStyle.pageContainer}>
      <PageHeader
        type={PageHeaderType.SUB_PAGE}
        leftButtonType={PageHeaderButtonType.BACK}
        text={getMessage('activityDetail.title')}
        rightButtonText={onEdit && getMessage('activityDetail.editPageHeaderButton')}
        onRightButtonPress={onEdit}
      />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + size(6) }]}>
        <View style={styles.titleRow}>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          {bookmark}
        </View>
        {children}
        <View style={styles.picker}>{picker}</View>
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(4),
    paddingTop: size(5),
    paddingHorizontal: size(4),
  },
  title: { ...baseStyle.secondaryHeader, flex: 1, minWidth: 0 },
  picker: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: size(6) },
});
