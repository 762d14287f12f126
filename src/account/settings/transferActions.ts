import { marketConfig } from '@/config/marketConfig';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiGet } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import type { AppThunk } from '@/store/types';

export const GET_CAN_TRANSFER = 'transferActions/CAN_TRANSFER';

export const canTransfer = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  const answer = s.record({}, { data: s.record({}, { canTransfer: s.flag }) });
  const { data } = await dispatch(
    apiGet(GET_CAN_TRANSFER, gatewayIds.GATEWAY_COMMUNITY_AUTH, '/profile/me/can-transfer', null, { answer }),
  );
  return data?.canTransfer ?? false;
};

/** The member may move to the other kind of membership, and the market offers that direction. */
export const isTransferEnabled =
  (isOnlineMember: boolean): AppThunk<Promise<boolean>> =>
  async (dispatch) =>
    (await dispatch(canTransfer())) &&
    (isOnlineMember ? marketConfig.transferToGroup : marketConfig.transferToOnline);
