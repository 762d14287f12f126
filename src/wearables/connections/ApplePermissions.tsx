import { WearableDeviceNames } from '../deviceNames';
import { AppleIcon } from './logos';
import { PermissionsScreen } from './PermissionsScreen';
import { type Connection, useConnection } from './useConnection';

export const ApplePermissions = (connection: Connection) => (
  <PermissionsScreen
    {...connection}
    title="appleHealth.pageHeader"
    logo={<AppleIcon />}
    card={{ width: 110, height: 107 }}
    texts={{
      prePermission: {
        heading: 'appleHealth.prePermissionsHeader',
        body: 'appleHealth.prePermissionsBody',
        button: 'appleHealth.connectButton',
      },
      registered: {
        heading: 'appleHealth.connectedHeading',
        body: 'appleHealth.postPermissionBody',
        button: 'appleHealth.connectedButton',
      },
      disconnect: {
        body: 'appleHealth.disconnectBody',
        button: 'appleHealth.disconnectButton',
        tooltipTitle: 'appleHealth.tooltipTitle',
        tooltipText: 'appleHealth.tooltipText',
      },
    }}
  />
);

export const ApplePermissionsContainer = () => (
  <ApplePermissions {...useConnection(WearableDeviceNames.APPLE_HEALTH)} />
);
