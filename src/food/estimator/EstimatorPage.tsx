import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PlainMessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

type EstimatorPageProps = {
  titleKey?: PlainMessageKey;
  closes?: 'withCross' | 'withArrow';
  /** Goes back unless told otherwise. */
  onClose?: () => void;
  closeTestID?: string;
  /** Rows begin right under the header. */
  isList?: boolean;
  children: ReactNode;
};

/** A page of the estimator behind its form. */
export const EstimatorPage = ({
  titleKey = 'zetsEstimator.title',
  closes = 'withArrow',
  onClose,
  closeTestID,
  isList,
  children,
}: EstimatorPageProps) => {
  const { getMessage, goBack } = useLocaleAndNavigation();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={appTheme.baseStyle.pageContainer}>
      <PageHeader
        type={PageHeaderType.SUB_PAGE}
        text={getMessage(titleKey)}
        leftButtonType={closes === 'withCross' ? PageHeaderButtonType.CROSS : PageHeaderButtonType.BACK}
        onLeftButtonPress={onClose ?? (() => goBack())}
        leftButtonTestID={closeTestID}
      />
      <ScrollView contentContainerStyle={[!isList && styles.content, { paddingBottom: bottom + size(8) }]}>
        {children}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({ content: { paddingTop: size(6) } });
