import { useEffect } from 'react';
import { userIdSelector } from '@/auth/account/accountSelectors';
import { setGuidelinesShown } from '@/auth/session/communityGuidelinesPreference';
import { getStaticContent, pageSelector } from '@/common/search/staticContentActions';
import type { PlainMessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { reportAs } from '@/platform/reporting/reportAs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useNotAvailableAlert } from '@/ui/dialogs/useNotAvailableAlert';
import { useLoad } from '@/ui/loading/useLoad';
import { staticPageSchema } from './records';
import { StaticContent } from './StaticContent';

export type StaticPageProps = { isModal?: boolean; reloadHomeContent?: boolean; sectionId?: string };

type Page = { slug: string; title: PlainMessageKey; isPublic?: boolean };

const StaticContentContainer = ({
  slug,
  title,
  isPublic,
  isModal,
  reloadHomeContent = true,
  sectionId,
}: Page & StaticPageProps) => {
  const dispatch = useAppDispatch();
  const { goBack, dismissModal } = useLocaleAndNavigation();
  const page = useAppSelector((state) => pageSelector(state, slug));
  const isSignedIn = useAppSelector((state) => Boolean(userIdSelector(state)));
  const { status } = useLoad(() => getStaticContent(slug, isPublic, undefined, staticPageSchema), [slug], {
    failsIf: (result) => !result,
  });

  const leave = () => {
    // A visitor's request for it would be refused, which ends what they were doing.
    if (reloadHomeContent && isSignedIn) void dispatch(getStaticContent('home'));
    if (isModal) dismissModal();
    else goBack();
  };
  useNotAvailableAlert(status === 'failed', leave);

  return (
    <StaticContent
      title={title}
      page={page}
      isOffline={status === 'offline'}
      isModal={isModal}
      sectionId={sectionId}
      onLeave={leave}
    />
  );
};

export const PrivacyPolicyContainer = (props: StaticPageProps) => (
  <StaticContentContainer
    {...props}
    slug="privacy-policy"
    title="appNavigationLinks.privacyPolicy"
    isPublic
  />
);

export const TermsOfUseContainer = (props: StaticPageProps) => (
  <StaticContentContainer {...props} slug="terms-of-use" title="appNavigationLinks.termsOfUse" isPublic />
);

export const CommunityGuidelinesContainer = (props: StaticPageProps) => {
  useEffect(() => {
    setGuidelinesShown().catch(reportAs('Error noting that the guidelines were shown'));
  }, []);
  return (
    <StaticContentContainer
      {...props}
      slug="community-guidelines"
      title="appNavigationLinks.communityGuidelines"
    />
  );
};
