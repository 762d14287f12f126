import { debugLog } from '@/platform/reporting/debugLog';
import { WearableDeviceNames } from '../deviceNames';
import { GoogleFitLogo } from './logos';
import { PermissionsScreen } from './PermissionsScreen';
import { type Connection, useConnection } from './useConnection';

const log = debugLog('GoogleFitPermissions');
const logFailure = (error: unknown) => log(`Failed to authorise with google fit ${error}`);

export const GooglePermissions = (connection: Connection) => (
  <PermissionsScreen
    {...connection}
    title="googleConnection.title"
    logo={<GoogleFitLogo />}
    card={{ width: 110, height: 105 }}
    texts={{
      prePermission: {
        heading: 'googleConnection.prePermissionHeader',
        body: 'googleConnection.prePermissionBody',
        button: 'googleConnection.connectButton',
      },
      registered: {
        heading: 'googleConnection.connectedHeading',
        body: 'googleConnection.prePermissionBody',
        button: 'googleConnection.connectedButton',
      },
      disconnect: {
        body: 'googleConnection.disconnectBody',
        button: 'googleConnection.disconnectButton',
        tooltipTitle: 'googleConnection.tooltipTitle',
        tooltipText: 'googleConnection.tooltipText',
      },
    }}
  />
);

export const GooglePermissionsContainer = () => (
  <GooglePermissions {...useConnection(WearableDeviceNames.GOOGLE_FIT, logFailure)} />
);
