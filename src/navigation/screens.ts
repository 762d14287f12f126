import type { ComponentType } from 'react';
import type { Feature, ScreenKey, screenIds, screenIdsByFeature } from '@/config/screenIds';
import type { ScreenProps } from './localeAndNavigation';

/** What each screen is opened with, by its key in `screenIds`. Each feature's `screens.ts` adds its own. */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface Screens {}

/**
 * What a screen's component wants from whoever opens it. Should the compiler call it circular, as it may for
 * a screen that opens itself, declare the screen with its named props type instead.
 */
export type PropsOf<Screen> = Screen extends ComponentType<infer Props> ? OwnProps<Props> : never;
type OwnProps<Props> = Props extends unknown ? Omit<Props, keyof ScreenProps> : never;

/** A component for each of a feature's ids, content with what `Screens` promises it. */
export type FeatureScreens<F extends Feature> = {
  [Key in keyof (typeof screenIdsByFeature)[F]]: Key extends keyof Screens
    ? ComponentType<Screens[Key] & ScreenProps>
    : never;
};

type PropsById = { [Key in keyof Screens & ScreenKey as (typeof screenIds)[Key]]: Screens[Key] };

/** An id that has a screen. */
export type OpenableId = keyof PropsById;

/** Any screen may be given these; what stands around it reads them. */
export type CommonProps = {
  /** Tells two instances of one screen apart, see `uniqueIdFor`. */
  uniqueId?: string;
  recordingScreenName?: string;
  showPush?: boolean;
};

/** What a screen is opened with. Where the id is one of several, it has to suit them all. */
export type PassProps<Id extends OpenableId> = CommonProps &
  ((Id extends unknown ? (props: PropsById[Id]) => void : never) extends (props: infer All) => void
    ? All
    : never);

/** The arguments that follow an id. `First` may be left out if the screen needs nothing. */
export type ArgsFor<Id extends OpenableId, First, Rest extends unknown[] = []> =
  Record<never, never> extends PassProps<Id>
    ? Partial<[props: First, ...rest: Rest]>
    : [props: First, ...rest: Rest];

/** An id whose screen needs nothing. */
export type PlainId = {
  [Id in OpenableId]: Record<never, never> extends PassProps<Id> ? Id : never;
}[OpenableId];

/** What a caller says of a screen it opens; `passProps` reach the screen's component. */
export type PageOptions<Id extends OpenableId> =
  Record<never, never> extends PassProps<Id> ? { passProps?: PassProps<Id> } : { passProps: PassProps<Id> };
