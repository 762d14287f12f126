import { requireOwnId } from '@/auth/account/requireOwnId';
import { gatewayIds } from '@/gateway/gatewayIds';
import { accepting, apiDelete, apiGet, apiPost } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import { debugLog } from '@/platform/reporting/debugLog';
import { messageOf } from '@/platform/reporting/messageOf';
import { creatorOf } from '@/store/actions';
import type { AppThunk } from '@/store/types';
import type { WearableDeviceName } from './deviceNames';
import { type WearableDevice, wearableDeviceSchema } from './records';
import { SET_WEARABLE_DETAILS } from './wearables';

const CREATE_WEARABLE_DEVICE = 'wearableDeviceActions/CREATE_WEARABLE_DEVICE';
const GET_WEARABLE_DEVICE_FOR_PROFILE = 'wearableDeviceActions/GET_WEARABLE_DEVICE_FOR_PROFILE';
const GET_WEARABLE_DEVICE_BY_ID = 'wearableDeviceActions/GET_WEARABLE_DEVICE_BY_ID';
const DELETE_WEARABLE_DEVICE = 'wearableDeviceActions/DELETE_WEARABLE_DEVICE';

const ACTIVITY = gatewayIds.GATEWAY_ACTIVITY_AUTH;
const DEVICES = '/wearable-devices';
const log = debugLog('wearableDeviceActions');

export const setWearableDetails = creatorOf(SET_WEARABLE_DETAILS);

export const createWearableDevice =
  (deviceName: WearableDeviceName): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const body = { profileId: requireOwnId(getState), deviceName };
    const created = accepting(200, s.wrapped(wearableDeviceSchema));
    const { data } = await dispatch(apiPost(CREATE_WEARABLE_DEVICE, ACTIVITY, DEVICES, body, created));
    dispatch(setWearableDetails(data));
  };

const deviceOrNone = { answer: s.wrapped(s.orNull(wearableDeviceSchema)) };

const readDevice =
  (request: AppThunk<Promise<{ data: WearableDevice | null }>>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const connected = () => getState().wearables.connectedDevice?.id;
    const before = connected();
    // One that has been connected or removed since stays so.
    const keep = (device: WearableDevice | null) => {
      if (connected() === before) dispatch(setWearableDetails(device));
    };
    try {
      keep((await dispatch(request)).data);
    } catch (error) {
      log('Unable to read the device: ', messageOf(error));
      keep(null);
    }
  };

export const getWearableDeviceForProfile = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const query = { profileId: requireOwnId(getState) };
  await dispatch(readDevice(apiGet(GET_WEARABLE_DEVICE_FOR_PROFILE, ACTIVITY, DEVICES, query, deviceOrNone)));
};

export const getWearableDeviceById = (id: WearableDevice['id']) =>
  readDevice(apiGet(GET_WEARABLE_DEVICE_BY_ID, ACTIVITY, `${DEVICES}/${id}`, null, deviceOrNone));

export const deleteWearableDevice = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const device = getState().wearables.connectedDevice;
  if (!device) return;
  await dispatch(apiDelete(DELETE_WEARABLE_DEVICE, ACTIVITY, `${DEVICES}/${device.id}`));
  dispatch(setWearableDetails(null));
};
