import { CONFIG } from '@/config/buildConfig';
import type { PermissionStatus } from './pushPermission';

const canReceive = CONFIG.browserPush !== undefined && 'Notification' in window;

export const requestPermission = async (): Promise<boolean> =>
  canReceive && (await Notification.requestPermission()) === 'granted';

export const getPermissionStatus = async (): Promise<PermissionStatus> =>
  !canReceive || Notification.permission === 'default' ? 'undetermined' : Notification.permission;
