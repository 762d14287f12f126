import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageHeader, type PageHeaderProps } from '@/ui/header/PageHeader';
import { KeyboardWrapper } from '@/ui/inputs/KeyboardWrapper';
import { appTheme } from '@/ui/theme/appTheme';
import { column } from '@/ui/theme/column';
import { size } from '@/ui/theme/size';

const { baseStyle } = appTheme;

type AccountPageProps = Partial<Pick<PageHeaderProps, 'type' | 'leftButtonType'>> & {
  title: string;
  /** Of the scroll view. */
  testID?: string;
  children: ReactNode;
};

/** A header over a scrolling column of texts and buttons. */
export const AccountPage = ({
  title,
  type = 'subPage',
  leftButtonType = 'back',
  testID,
  children,
}: AccountPageProps) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={baseStyle.pageContainer}>
      <PageHeader type={type} leftButtonType={leftButtonType} text={title} />
      <KeyboardWrapper testID={testID}>
        <View style={[styles.body, { paddingBottom: bottom + size(6) }]}>{children}</View>
      </KeyboardWrapper>
    </View>
  );
};

const styles = StyleSheet.create({
  body: { ...column, gap: size(4), paddingTop: size(6), paddingHorizontal: size(4) },
});
