import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getMessage } from '@/messages/catalogue';
import { PageHeaderContainer } from '@/ui/header/PageHeaderContainer';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { appTheme } from '@/ui/theme/appTheme';
import { column } from '@/ui/theme/column';
import { size } from '@/ui/theme/size';

const { baseStyle, metrics } = appTheme;

type Props = {
  title?: string;
  /** Without it there is no Save button. */
  onSave?: () => void;
  isDisabled?: boolean;
  useNetworkHandling?: boolean;
  children: ReactNode;
};

/** A modal in which one weight is picked and saved. */
export const AmendPage = ({ title, onSave, children, ...header }: Props) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={baseStyle.pageContainer}>
      <PageHeaderContainer
        {...header}
        type={PageHeaderType.MODAL}
        text={title}
        leftButtonType={PageHeaderButtonType.CROSS}
        rightButtonText={onSave && getMessage('editWeighIn.submit')}
        onRightButtonPress={onSave}
      />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + size(6) }]}>
        {children}
      </ScrollView>
    </View>
  );
};

export const Question = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" style={styles.question}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  content: { ...column, paddingTop: size(metrics.isCompactDevice ? 2 : 6) },
  question: {
    ...baseStyle.strong,
    textAlign: 'center',
    marginVertical: size(metrics.isCompactDevice ? 4 : 6),
    marginHorizontal: size(6),
  },
});
