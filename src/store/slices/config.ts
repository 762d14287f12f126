import * as v from 'valibot';
import { creatorOf } from '../actions';
import { fieldHandlers, handleActionsAsync } from '../handleActionsAsync';
import { savedAs } from '../savedSlices';

const SET_RENDER_MODE = 'renderActions/SET_RENDER_MODE';
const SET_ENVIRONMENT_CONFIG = 'renderActions.SET_ENVIRONMENT_CONFIG';
const SET_VIEWER_COUNTRY = 'renderActions.SET_VIEWER_COUNTRY';
const SET_WEBVIEW_COOKIE = 'configActions/SET_WEBVIEW_COOKIE';

const hosts = v.optional(v.record(v.string(), v.object({ host: v.string(), path: v.optional(v.string()) })));
const environmentConfig = v.object({ web: hosts, api: hosts });
type EnvironmentConfig = v.InferOutput<typeof environmentConfig>;

const stateShape = v.object({
  renderMode: v.string(),
  viewerCountry: v.nullable(v.string()),
  environmentConfig,
  isWebView: v.boolean(),
});
export type ConfigState = v.InferOutput<typeof stateShape>;
export const savedConfig = savedAs(1, stateShape);

declare module '../actions' {
  interface Payloads {
    [SET_RENDER_MODE]: string;
    [SET_ENVIRONMENT_CONFIG]: EnvironmentConfig;
    [SET_VIEWER_COUNTRY]: string | null;
    [SET_WEBVIEW_COOKIE]: boolean;
  }
}

export const setRenderMode = creatorOf(SET_RENDER_MODE);
export const setEnvironmentConfig = creatorOf(SET_ENVIRONMENT_CONFIG);
export const setViewerCountry = creatorOf(SET_VIEWER_COUNTRY);
export const setWebViewCookie = creatorOf(SET_WEBVIEW_COOKIE);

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
