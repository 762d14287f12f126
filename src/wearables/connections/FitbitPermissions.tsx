import { debugLog } from '@/platform/reporting/debugLog';
import { messageOf } from '@/platform/reporting/messageOf';
import { WearableDeviceNames } from '../deviceNames';
import { FitbitIcon } from './logos';
import { PermissionsScreen } from './PermissionsScreen';
import { type Connection, useConnection } from './useConnection';

const log = debugLog('FitbitPermissions');
const logFailure = (error: unknown) => log(`Error connecting to Fitbit - ${messageOf(error)}`);

export const FitbitPermissions = (connection: Connection) => (
  <PermissionsScreen
    {...connection}
    title="fitbitPermissions.pageHeader"
    logo={<FitbitIcon />}
    card={{ width: 102, height: 103 }}
    texts={{
      prePermission: {
        heading: 'fitbitPermissions.prePermissionsHeader',
        body: 'fitbitPermissions.prePermissionsBody',
        button: 'fitbitPermissions.connectButton',
      },
      registered: {
        heading: 'fitbitPermissions.connectedHeading',
        body: 'fitbitPermissions.postPermissionsBody',
        button: 'fitbitPermissions.connectedButton',
      },
      disconnect: {
        body: 'fitbitPermissions.disconnectBody',
        button: 'fitbitPermissions.disconnectButton',
        tooltipTitle: 'fitbitPermissions.tooltipTitle',
        tooltipText: 'fitbitPermissions.tooltipText',
      },
    }}
  />
);

export const FitbitPermissionsContainer = () => (
  <FitbitPermissions {...useConnection(WearableDeviceNames.FITBIT, logFailure)} />
);
