import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getNotifications } from '@/account/notifications/notificationActions';
import { createRestarter, type JourneyValues, restartJourney } from '@/auth/account/accountApiActions';
import { checkIfStridonAwardAwarded, getAwards } from '@/common/awards/awardActions';
import { screenIds } from '@/config/screenIds';
import { refusalOf } from '@/gateway/GatewayError';
import { useOnLeave } from '@/navigation/leaving';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { reportAs } from '@/platform/reporting/reportAs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { tellSuccess } from '@/ui/banner/bannerActions';
import { Unhurried } from '@/ui/buttons/Unhurried';
import { ErrorLine } from '@/ui/controls/ErrorLine';
import { LocaleText } from '@/ui/controls/LocaleText';
import { useIsShown } from '@/ui/dialogs/useIsShown';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { useWrite } from '@/ui/loading/useWrite';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import { NextButton, RestartPage, restartStyles } from './RestartPage';
import type { RestartStepProps } from './restartForm';

const { baseStyle, colors } = appTheme;

const stay = () => {};

type Props = RestartStepProps & { onBusy: (isBusy: boolean) => void; close: () => void };

export const LastCheckScreen = ({ form, onBusy, close }: Props) => {
  const dispatch = useAppDispatch();
  const { getMessage, showModal } = useLocaleAndNavigation();
  const isConnected = useAppSelector(({ network }) => network.isConnected);
  const isShown = useIsShown();
  const [restartOnce] = useState(() => createRestarter());
  const restart = useWrite(
    async () => {
      await dispatch(restartJourney(form.values as JourneyValues, undefined, restartOnce));
      // Or she might do it again.
      if (!isShown()) dispatch(tellSuccess('confirmationScreen.descriptionHeader'));
      // Home and the planner have asked for these already, and won't again.
      void dispatch(getAwards());
      dispatch(checkIfStridonAwardAwarded());
      dispatch(getNotifications()).catch(reportAs('Error getting the notifications of a new journey'));
    },
    {
      lock: 'journeyRestart',
      failure: 'shownByScreen',
      reportAs: 'Error restarting the journey',
      onDone: () => void form.handleSubmit(),
    },
  );
  const { isPending, mustWait } = restart;
  // One step back, the details could be changed that are already on their way.
  useOnLeave(mustWait ? stay : restart.status === 'pending' ? close : undefined);
  useEffect(() => {
    onBusy(mustWait);
    return () => onBusy(false);
  }, [mustWait, onBusy]);

  return (
    <RestartPage
      isCentred
      foot={
        // The button appears where the review's was.
        <Unhurried>
          <NextButton
            text="lastCheckScreen.lastCheckButton"
            isRunning={isPending}
            onPress={() => (isConnected ? restart.run() : showModal(screenIds.NO_NETWORK))}
          />
        </Unhurried>
      }
    >
      <View style={styles.disc}>
        <Icon name={iconNames.HEART_LIKE_BORDER} size={size(14)} color={colors.white} />
      </View>
      <LocaleText
        id="lastCheckScreen.descriptionHeader"
        accessibilityRole="header"
        style={[restartStyles.title, restartStyles.centred]}
      />
      <LocaleText id="lastCheckScreen.titleDescription" style={[restartStyles.text, restartStyles.centred]} />
      {restart.status === 'failed' && (
        <ErrorLine hasCautionSymbol={false} textStyle={[baseStyle.errorLabel, restartStyles.centred]}>
          {refusalOf(restart.error)?.message || getMessage('general.forms.generalErrorMessage')}
        </ErrorLine>
      )}
    </RestartPage>
  );
};

const styles = StyleSheet.create({ disc: { ...circle(size(30)), backgroundColor: colors.brandRed } });
