import { fieldHandlers, handleActionsAsync } from '../handleActionsAsync';

export const SET_RENDER_MODE = 'renderActions/SET_RENDER_MODE';
export const SET_ENVIRONMENT_CONFIG = 'renderActions.SET_ENVIRONMENT_CONFIG';
export const SET_VIEWER_COUNTRY = 'renderActions.SET_VIEWER_COUNTRY';
export const SET_WEBVIEW_COOKIE = 'configActions/SET_WEBVIEW_COOKIE';

type Hosts = Record<string, { host: string; path?: string }>;
export type EnvironmentConfig = { web?: Hosts; api?: Hosts };
export type ConfigState = {
  renderMode: string;
  viewerCountry: string | null;
  environmentConfig: EnvironmentConfig;
  isWebView: boolean;
};

export const setRenderMode = (payload: string) => ({ type: SET_RENDER_MODE, payload });
export const setEnvironmentConfig = (payload: EnvironmentConfig) => ({
  type: SET_ENVIRONMENT_CONFIG,
  payload,
});
export const setViewerCountry = (payload: string | null) => ({ type: SET_VIEWER_COUNTRY, payload });
export const setWebViewCookie = (payload: boolean) => ({ type: SET_WEBVIEW_COOKIE, payload });

const { set } = fieldHandlers<ConfigState>();

export const configReducer = handleActionsAsync<ConfigState>(
  {
    [SET_RENDER_MODE]: set('renderMode'),
    [SET_ENVIRONMENT_CONFIG]: set('environmentConfig'),
    [SET_VIEWER_COUNTRY]: set('viewerCountry'),
    [SET_WEBVIEW_COOKIE]: set('isWebView'),
  },
  { renderMode: 'client', viewerCountry: null, environmentConfig: {}, isWebView: false },
);
