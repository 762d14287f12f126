import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getMessage } from '@/messages/catalogue';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { LoadFailure } from '@/ui/loading/LoadFailure';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { column } from '@/ui/theme/column';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, images, metrics } = appTheme;

type AccountStatusCheckProps = {
  isBusy: boolean;
  isOffline: boolean;
  navigateToProfilePage: () => void;
  /** Given when the saved answers couldn't be read, or the profile stands but the member couldn't be let in. */
  onRetry?: () => void;
};

export const AccountStatusCheck = ({
  isBusy,
  isOffline,
  navigateToProfilePage,
  onRetry,
}: AccountStatusCheckProps) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingTop: top + size(6), paddingBottom: bottom + size(6) }]}
    >
      <Image source={images.gettingToKnowYou} resizeMode="contain" style={styles.picture} aria-hidden />
      <View style={styles.panel}>
        {onRetry ? (
          <LoadFailure isOffline={isOffline} onRetry={onRetry} />
        ) : (
          <>
            <LocaleText id="accountStatusCheck.subtitle" style={styles.text} />
            <ActionButton
              type="primary"
              text={getMessage('accountStatusCheck.continueButton')}
              isRunning={isBusy}
              onPress={navigateToProfilePage}
              testID={testIds.CONTINUE_TO_BUILD_PROFILE_BUTTON}
            />
          </>
        )}
      </View>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.warmTone },
  content: { ...column, flexGrow: 1, justifyContent: 'center', paddingHorizontal: size(5), gap: size(6) },
  picture: { width: '100%', height: metrics.isCompactDevice ? size(50) : size(65) },
  panel: { padding: size(5), gap: size(5), borderRadius: size(4), backgroundColor: colors.primaryLight },
  text: { ...baseStyle.primaryOriginal, textAlign: 'center' },
});
