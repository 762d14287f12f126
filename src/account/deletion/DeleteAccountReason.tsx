import { View } from 'react-native';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { CapsuleButton } from '@/ui/buttons/CapsuleButton';
import { testIds } from '@/ui/testIds';
import { AccountPage } from '../AccountPage';
import { askPasswordFirst } from '../askPasswordFirst';
import { Paragraph } from '../pageTexts';
import { type DeleteAccountRouteId, DeleteAccountRouteIds, deleteAccountRoutes } from './reasons';

/** Left out of the prompt's title. */
const OPENING = 'I want to '.length;

/** Asks why, as most reasons have a better remedy. */
export const DeleteAccountReason = () => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const labelOf = (routeId: DeleteAccountRouteId) => getMessage(`deleteAccount.reason.reason${routeId}`);
  const choose = (routeId: DeleteAccountRouteId) => {
    const advise = () => goToPage(screenIds.DELETE_ACCOUNT_ROUTES, { passProps: { routeId } });
    if (deleteAccountRoutes[routeId].needsPassword) askPasswordFirst(labelOf(routeId).slice(OPENING), advise);
    else advise();
  };
  return (
    <AccountPage title={getMessage('deleteAccount.title')}>
      <Paragraph id="deleteAccount.reason.description" />
      <View>
        {Object.values(DeleteAccountRouteIds).map((routeId) => (
          <CapsuleButton
            key={routeId}
            label={labelOf(routeId)}
            isSelected={false}
            testID={`${testIds.DELETE_REASON}-${routeId}`}
            onPress={() => choose(routeId)}
          />
        ))}
      </View>
    </AccountPage>
  );
};
