import { useEffect, useEffectEvent } from 'react';
import { Image, Keyboard, StyleSheet, Text, View } from 'react-native';
import { updateUserName } from '@/auth/account/accountApiActions';
import { getSuggestedUsernames } from '@/auth/profile/mobileProfileActions';
import { userProfileSelector } from '@/auth/profile/profileSelectors';
import { CustomTextInput } from '@/forms/fields/CustomTextInput';
import { getMessage } from '@/messages/catalogue';
import { fieldFocusProps } from '@/platform/controls/fieldFocus';
import { PATIENCE } from '@/platform/patience';
import { withTimeLimit } from '@/platform/withTimeLimit';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { AlertText } from '@/ui/controls/AlertText';
import { LocaleText } from '@/ui/controls/LocaleText';
import { useLoad } from '@/ui/loading/useLoad';
import { useWrite } from '@/ui/loading/useWrite';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { StepProps } from '../values';
import { PictureButton } from './PictureButton';
import { FieldError, NextButton, Question, SaveFailure, stepStyles } from './Question';
import { UsernameSuggestions } from './UsernameSuggestions';
import { useUserNameCheck, type Verdict } from './useUserNameCheck';

const { baseStyle, colors, images } = appTheme;

const VerdictLine = ({ availability, fault }: Verdict) => {
  if (!availability && !fault) return null;
  const isFree = availability === 'available';
  return (
    <AlertText
      testID={isFree ? testIds.USERNAME_AVAILABLE : testIds.USERNAME_UNAVAILABLE}
      style={stepStyles.text}
    >
      <Text style={styles.stressed}>
        {fault ?? getMessage(isFree ? 'buildProfile.username.yay' : 'buildProfile.username.drat')}
      </Text>
      {availability &&
        getMessage(isFree ? 'buildProfile.username.available' : 'buildProfile.username.unavailable')}
    </AlertText>
  );
};

export const BuildProfileUsername = ({ formState }: StepProps) => {
  const dispatch = useAppDispatch();
  const userName = formState.values.userName ?? '';
  const { verdict, type, check, forget, hasArrived, selectUsername } = useUserNameCheck(formState);
  const isAvailable = verdict.availability === 'available';

  // The step works without suggestions, so their failure isn't told.
  const suggestions = useAppSelector((state) => userProfileSelector(state)?.suggestedUsernames);
  useLoad(getSuggestedUsernames, [], { when: !suggestions?.length });

  const checkPresentName = useEffectEvent(() => {
    if (userName) void check(userName);
  });
  useEffect(() => {
    checkPresentName();
    const hidden = Keyboard.addListener('keyboardDidHide', () => checkPresentName());
    return () => hidden.remove();
  }, []);

  const save = async () => {
    const checked = await check(userName);
    if (!checked || checked.fault) return 'stay';
    // Of an empty or a taken name, submitting shows the error.
    if (checked.availability !== 'available') return 'submit';
    const failure = await dispatch(updateUserName(userName));
    return !failure || hasArrived(userName, failure);
  };
  const next = useWrite(() => withTimeLimit<boolean | 'stay' | 'submit'>(PATIENCE, save), {
    subject: userName,
    failure: 'shownByScreen',
    // The next try asks anew instead of waiting for the same answer.
    onFailed: forget,
    onDone: (outcome) => {
      if (outcome !== 'stay') void formState.handleSubmit();
    },
  });

  return (
    <Question
      title={getMessage('buildProfile.username.title')}
      description={getMessage('buildProfile.username.description')}
    >
      <View style={styles.row}>
        <PictureButton disabled={!isAvailable} />
        <CustomTextInput
          showClearButton
          isVerbatim
          value={userName}
          onChangeText={(name) => {
            if (!next.mustWait) type(name);
          }}
          onBlur={(name) => void check(name)}
          placeholder={getMessage('buildProfile.username.usernameLabel')}
          testID={testIds.USERNAME_TEXT}
          style={styles.input}
        />
      </View>
      <VerdictLine {...verdict} />
      {isAvailable ? (
        <View style={styles.row}>
          <Image source={images.redArrow} resizeMode="contain" style={styles.arrow} aria-hidden />
          <LocaleText id="buildProfile.username.photoDescription" style={styles.hint} />
        </View>
      ) : (
        !!suggestions?.length && (
          <UsernameSuggestions suggestedUsernames={suggestions} selectUsername={selectUsername} />
        )
      )}
      <FieldError formState={formState} field={userName ? 'userNameValid' : 'userName'} />
      {next.status === 'failed' && verdict.availability !== 'taken' && <SaveFailure />}
      {/* Leaving the field has the name checked, and the verdict would move the button from under the mouse. */}
      <View {...fieldFocusProps}>
        <NextButton onPress={() => next.run()} isRunning={next.isPending} />
      </View>
    </Question>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size(4), marginHorizontal: size(1) },
  input: { flex: 1, borderBottomWidth: 1, borderColor: colors.midTone },
  stressed: { ...baseStyle.primaryOriginalBold, color: colors.brandRed },
  arrow: { width: size(16), height: size(16) },
  hint: { ...baseStyle.primaryFootnoteLight, flex: 1 },
});
