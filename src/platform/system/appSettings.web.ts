import type * as Phone from './appSettings';

export const openAppSettings = undefined as typeof Phone.openAppSettings;
