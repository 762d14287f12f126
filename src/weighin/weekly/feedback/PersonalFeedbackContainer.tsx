import { accountStandingSelector } from '@/auth/account/accountStateProvider';
import { screenIds } from '@/config/screenIds';
import { enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { formNames } from '@/forms/tables/formNames';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/loading/useLoad';
import { getPersonalizedSupportStatementsResponse, getWeighInResponse } from '../../weighInActions';
import { usePageRendered } from '../usePageRendered';
import { PersonalFeedback, SupportBox } from './PersonalFeedback';

const Support = () => {
  const { goToPage } = useLocaleAndNavigation();
  const load = useLoad(getPersonalizedSupportStatementsResponse, []);
  const statements = useAppSelector((state) => state.weighIn.personalSupportFeedback?.statements);
  return (
    <SupportBox
      load={load}
      onOpen={() =>
        goToPage(screenIds.VIRTUAL_CONSULTANT, {
          passProps: { personalSupportFeedbackStatements: statements },
        })
      }
    />
  );
};

const Step = () => {
  usePageRendered();
  const load = useLoad(getWeighInResponse, [useAppSelector((state) => state.weighIn.savedWeighIn?.bucket)]);
  const personalFeedback = useAppSelector((state) => state.weighIn.personalFeedback);
  const { isOnlineMember } = useAppSelector(accountStandingSelector);
  return (
    <>
      <PersonalFeedback load={load} personalFeedback={personalFeedback} />
      {isOnlineMember && <Support />}
    </>
  );
};

export const PersonalFeedbackContainer = enhancedFormBinder({ form: formNames.WI_PERSONAL_FEEDBACK })(Step);
