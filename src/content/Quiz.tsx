import { View } from 'react-native';
import type { Block } from '@/common/tiles/blocks/records';
import { CONFIG } from '@/config/buildConfig';
import { getMessage } from '@/messages/catalogue';
import { navigateToWebPage } from '@/navigation/links/navigateToWebPage';
import { WebPage } from '@/platform/controls/WebPage';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { EmptySearchView } from '@/ui/lists/EmptySearchView';
import { appTheme } from '@/ui/theme/appTheme';

/** The quiz service's own page. An article names a quiz, never an address. */
export const Quiz = ({ content: { riddleId } }: { content: Pick<Block, 'riddleId'> }) => (
  <View style={appTheme.baseStyle.pageContainer}>
    <PageHeader
      type={PageHeaderType.SUB_PAGE}
      text={getMessage('appNavigationLinks.features')}
      leftButtonType={PageHeaderButtonType.BACK}
    />
    {CONFIG.quiz && riddleId ? (
      <WebPage
        address={`${CONFIG.quiz.host}/a/${encodeURIComponent(riddleId)}`}
        accessibilityLabel={getMessage('blockContent.quizLink')}
        onLeaveSite={navigateToWebPage}
      />
    ) : (
      <EmptySearchView title={getMessage('content.notavailable')} />
    )}
  </View>
);
