import { ScrollView, StyleSheet, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { LocaleText } from '@/ui/controls/LocaleText';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle } = appTheme;

export const Disclaimer = () => (
  <View style={baseStyle.pageContainer}>
    <PageHeader
      type={PageHeaderType.SUB_PAGE}
      text={getMessage('movessaVideoDetail.disclaimerHeader')}
      leftButtonType={PageHeaderButtonType.BACK}
    />
    <ScrollView tabIndex={0} testID={testIds.DISCLAIMER_SCROLL_VIEW}>
      <LocaleText id="movessaVideoDetail.disclaimerText" style={styles.text} />
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({ text: { ...baseStyle.body, margin: size(4), marginBottom: size(12) } });
