import { ScrollView, StyleSheet, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useTabBarCover } from '@/navigation/tabBarCover';
import { IconLabelButton } from '@/ui/buttons/IconLabelButton';
import { PageHeader } from '@/ui/header/PageHeader';
import { LoadingOverlay } from '@/ui/loading/LoadingOverlay';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import { type MoreStanding, moreRows } from './moreRows';

const { baseStyle, colors, fonts } = appTheme;

type MoreProps = MoreStanding & { isLoading: boolean; logOut: () => void };

/** The way to all that has no tab of its own. */
export const More = ({ isLoading, logOut, ...standing }: MoreProps) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const paddingBottom = useTabBarCover();
  return (
    <View style={baseStyle.pageContainer}>
      <PageHeader type="tabPage" text={getMessage('appNavigationLinks.more')} />
      <ScrollView
        testID={testIds.MORE_SCROLL_VIEW}
        alwaysBounceVertical={false}
        contentContainerStyle={{ paddingBottom }}
      >
        {moreRows(standing).map(({ label, icon, testID, web, open }) => (
          <IconLabelButton
            key={label}
            label={getMessage(label)}
            accessibilityLabel={getMessage(web?.label ?? label)}
            accessibilityHint={web && getMessage(web.hint)}
            testID={testID}
            onPress={() => open(goToPage)}
            smallIcon={!!web}
            {...(icon ? { icon, ...iconRow } : { showArrow: true })}
          />
        ))}
        <IconLabelButton label={getMessage('more.logout')} testID={testIds.LOGOUT_BUTTON} onPress={logOut} />
      </ScrollView>
      <LoadingOverlay visible={isLoading} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: size(20), borderBottomWidth: 1, borderBottomColor: colors.veryLightTone },
  disc: { ...circle(size(12)), backgroundColor: colors.brandRed },
  label: { fontFamily: fonts.SANS_SERIF_BOLD },
});

const iconRow = {
  iconColor: colors.white,
  iconStyle: styles.disc,
  labelStyle: styles.label,
  containerStyle: styles.row,
};
