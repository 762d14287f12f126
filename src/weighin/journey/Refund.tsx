import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLogOut } from '@/auth/session/useLogOut';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { column } from '@/ui/theme/column';
import { size } from '@/ui/theme/size';
import { journeyStyles } from './journeyStyles';
import { SetLines } from './SetLines';

const Outcome = ({ name, children }: { name: 'refund' | 'membershipCancelled'; children: ReactNode }) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[appTheme.baseStyle.pageContainer, { paddingTop: top, paddingBottom: bottom }]}>
      <ScrollView contentContainerStyle={styles.texts}>
        <LocaleText
          id={`firstWeighIn.${name}.title`}
          accessibilityRole="header"
          style={[journeyStyles.title, styles.title]}
        />
        <SetLines id={`firstWeighIn.${name}.description`} style={[journeyStyles.formal, styles.text]} />
      </ScrollView>
      <View style={styles.foot}>{children}</View>
    </View>
  );
};

/** For a new online member whose BMI is healthy already. The service has done the cancelling. */
export const Refund = () => {
  const { getMessage, showModal } = useLocaleAndNavigation();
  return (
    <Outcome name="refund">
      <TextButton
        type="primary"
        text={getMessage('firstWeighIn.refund.button')}
        testID={testIds.REFUND_BUTTON}
        onPress={() => showModal(screenIds.MEMBERSHIP_CANCELLED)}
      />
    </Outcome>
  );
};

export const MembershipCancelled = () => {
  const { getMessage } = useLocaleAndNavigation();
  const logOut = useLogOut();
  return (
    <Outcome name="membershipCancelled">
      <ActionButton
        type="primary"
        text={getMessage('firstWeighIn.membershipCancelled.button')}
        isRunning={logOut.isPending}
        onPress={() => logOut.run()}
      />
    </Outcome>
  );
};

const styles = StyleSheet.create({
  texts: { flexGrow: 1, justifyContent: 'center', paddingBottom: size(7) },
  title: { marginVertical: size(10) },
  text: { marginHorizontal: size(2) },
  foot: { ...column, paddingHorizontal: size(8), paddingBottom: size(10) },
});
