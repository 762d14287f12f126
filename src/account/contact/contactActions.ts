import { CSRF_TOKEN, requireGateway } from '@/auth/account/antiForgery';
import { checkAnswer } from '@/gateway/checkAnswer';
import { gatewayIds } from '@/gateway/gatewayIds';
import { apiGet, apiPost } from '@/gateway/requests';
import * as s from '@/gateway/schema';
import type { AppThunk } from '@/store/types';

export const GET_CONTACT_REASONS = 'accountActions/GET_CONTACT_REASONS';
export const SEND_CONTACT = 'accountActions/SEND_CONTACT';

export const ContactReferenceCodes = {
  group: 'APP-GROUP',
  online: 'APP-ONLINE',
  public: 'APP-PUBLIC',
} as const;

export type ContactRequest = {
  name: string;
  email: string;
  message: string;
  contactReasonId: string;
  postcode: string;
  telephone: string;
  reference: (typeof ContactReferenceCodes)[keyof typeof ContactReferenceCodes];
  /** Of a signed-in member only. */
  profileId?: string;
};

export const getContactReasons =
  (isLoggedIn: boolean): AppThunk<Promise<unknown[]>> =>
  async (dispatch) => {
    const gateway = isLoggedIn ? gatewayIds.GATEWAY_CONTENT_V1_AUTH : gatewayIds.GATEWAY_CONTENT_V1;
    const answer = s.wrapped(s.list(s.anything));
    const { data } = await dispatch(
      apiGet(GET_CONTACT_REASONS, gateway, '/contact-reasons', null, { answer }),
    );
    if (data.length === 0) throw new Error('Received empty contact reasons list.');
    return data;
  };

/** The service pairs it with a cookie, so both must travel with the message. */
export const getAntiForgeryToken = async (): Promise<string> => {
  const url = '/aft';
  const body = await requireGateway(gatewayIds.GATEWAY_CONTENT_V2).get(url, null, { withCredentials: true });
  const answer = s.wrapped(s.record({ __RequestVerificationToken: s.text }));
  return checkAnswer(answer, body, { name: url, method: 'get', url }).data.__RequestVerificationToken;
};

export const sendContact =
  (request: ContactRequest): AppThunk<Promise<unknown>> =>
  async (dispatch) => {
    const options = { headers: { [CSRF_TOKEN]: await getAntiForgeryToken() }, withCredentials: true };
    return dispatch(apiPost(SEND_CONTACT, gatewayIds.GATEWAY_CONTENT_V3, '/contact', request, options));
  };
