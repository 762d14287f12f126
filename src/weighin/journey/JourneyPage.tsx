import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { StepIndicator } from '@/forms/stepper/StepIndicator';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { enterPageAnew } from '@/platform/accessibility/pageFocus';
import { PageHeaderContainer } from '@/ui/header/PageHeaderContainer';
import { LoadingOverlay } from '@/ui/loading/LoadingOverlay';
import { appTheme } from '@/ui/theme/appTheme';
import { StepBody } from '../StepBody';
import type { StepPlace } from './journeyPages';
import { journeyStyles } from './journeyStyles';

type JourneyPageProps = {
  /** Without one the header shows no bars. */
  place?: StepPlace;
  nextText?: PlainMessageKey;
  onNext: () => unknown;
  isNextDisabled?: boolean;
  needsNetwork?: boolean;
  submitting?: boolean;
  isCentred?: boolean;
  children: ReactNode;
};

/** What stands around each step. Its left button leaves the whole wizard: no step leads back. */
export const JourneyPage = ({
  place,
  nextText = 'weighIn.nextButton',
  onNext,
  isNextDisabled,
  needsNetwork,
  submitting,
  isCentred,
  children,
}: JourneyPageProps) => {
  useEffect(() => enterPageAnew(), []);
  return (
    <View style={appTheme.baseStyle.pageContainer}>
      <PageHeaderContainer
        type={place?.isModal ? 'modal' : 'subPage'}
        leftButtonType={place?.isModal ? 'cross' : 'back'}
        rightButtonText={getMessage(nextText)}
        onRightButtonPress={onNext}
        isDisabled={isNextDisabled || submitting}
        useNetworkHandling={needsNetwork}
      >
        {place ? <StepIndicator currentIndex={place.page} amount={place.amount} /> : <View />}
      </PageHeaderContainer>
      <StepBody followsGrowth={!isCentred}>
        <View style={[journeyStyles.body, isCentred && journeyStyles.middle]}>{children}</View>
      </StepBody>
      <LoadingOverlay visible={submitting} />
    </View>
  );
};
