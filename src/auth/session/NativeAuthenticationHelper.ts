// biome-ignore-all lint/correctness/useHookAtTopLevel: `useRefreshToken` is a method, no hook
import { EventEmitter } from '@/platform/eventEmitter';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { messageOf } from '@/platform/reporting/messageOf';
import { setInUse } from '@/platform/storage/otherTabs';
import { storage } from '@/platform/storage/storage';
import type { Credentials, TokenResponse, UserManager } from '../identity/userManager';
import { loginErrorCodes } from '../signIn/loginErrorCodes';
import { clearRefreshToken, storeRefreshToken } from './refreshTokenStore';

const INITIAL_LOAD = 'initialLoad';
const INSTALL_DATE = 'install_date';

type AuthenticationEvents = {
  loginStart: undefined;
  authtoken: { accessToken: string };
  loginSuccess: undefined;
  loginError: string;
  redirectSplashscreen: undefined;
  redirectSignin: undefined;
};

type LoginOutcome = { isSignedIn: true } | { isSignedIn: false; code: string };
type RenewedToken = { access_token: string };

/** What a member does wrong every day is no news for the crash reports. */
const expectedFailures: string[] = [loginErrorCodes.INVALID_USERNAME, loginErrorCodes.LEGACY];

/** Signs in, renews tokens one exchange at a time, and hands every new pair on. One for the whole app. */
export class NativeAuthenticationHelper extends EventEmitter<AuthenticationEvents> {
  private refreshPromise: Promise<RenewedToken | undefined> | null = null;
  private initialLoadPromise: Promise<boolean> | null = null;
  private isLoggingOut = false;
  private isRestartWaiting = false;
  /** Changes at every sign-out; tokens that were asked for before it are dropped. */
  private session = 0;

  constructor(private readonly client: Pick<UserManager, 'signInPassword' | 'useRefreshToken'>) {
    super();
  }

  /** Never rejects. The outcome is that of this very call, whatever a renewal does beside it. */
  async login(credentials: Credentials): Promise<LoginOutcome> {
    const { session } = this;
    this.emit('loginStart');
    let response: TokenResponse;
    try {
      response = await this.client.signInPassword(credentials);
    } catch (failure) {
      const code = messageOf(failure);
      if (!expectedFailures.includes(code)) {
        captureErrorReport({
          errorMessage: 'An error occurred during signInPassword',
          errorObject: failure,
        });
      }
      this.emitLoginError(failure);
      return { isSignedIn: false, code };
    }
    const token = await this.handleTokens(response, session);
    return token ? { isSignedIn: true } : { isSignedIn: false, code: loginErrorCodes.DEFAULT };
  }

  /** Whether an account opens with them. Nobody is signed in by asking. */
  areValid(credentials: Credentials): Promise<boolean> {
    return this.client.signInPassword(credentials).then(
      () => true,
      () => false,
    );
  }

  /** Resolves with nothing when the new refresh token could not be kept, or when the member has gone. */
  useRefreshToken(params: { refresh_token: string | null }): Promise<RenewedToken | undefined> {
    if (this.refreshPromise !== null) return this.refreshPromise;

    const { session } = this;
    const renewal = this.client
      .useRefreshToken(params, async (refreshToken) => {
        if (session === this.session) await storeRefreshToken(refreshToken);
      })
      .then((response) => this.handleTokens(response, session))
      .catch((failure) => {
        // A refusal would sign out whoever is in by now.
        if (session === this.session) throw failure;
        return undefined;
      })
      .finally(() => {
        if (this.refreshPromise === renewal) this.refreshPromise = null;
      });
    this.refreshPromise = renewal;
    return renewal;
  }

  /** An access token for a member who is signing out: it is neither kept nor handed on. */
  async getPartingToken(refresh_token: string): Promise<string> {
    return (await this.client.useRefreshToken({ refresh_token })).access_token;
  }

  emitLoginError(failure: unknown): void {
    this.emit('loginError', messageOf(failure));
  }

  private async handleTokens(response: TokenResponse, session: number): Promise<RenewedToken | undefined> {
    const { access_token, refresh_token } = response;
    try {
      if (session !== this.session) return undefined;
      // A server that doesn't rotate the refresh token may leave it out.
      if (refresh_token) await storeRefreshToken(refresh_token);
      if (session !== this.session) return undefined;
      setInUse(true);
      this.emit('authtoken', { accessToken: access_token });
      this.emit('loginSuccess');
      return { access_token };
    } catch (failure) {
      captureErrorReport({ errorMessage: 'Error persisting refresh token', errorObject: failure });
      this.emitLoginError(failure);
      return undefined;
    }
  }

  /** Whether this is the first launch after installation. Worked out once, until it is forgotten. */
  getInitialLoad(): Promise<boolean> {
    this.initialLoadPromise ??= this.isInitialLoad().catch((failure) => {
      this.initialLoadPromise = null;
      throw failure;
    });
    return this.initialLoadPromise;
  }

  private async isInitialLoad(): Promise<boolean> {
    const seen = await storage.get(INITIAL_LOAD);
    if (seen !== null) return seen === 'false';
    // An iPhone keeps the keychain when the app is removed: whoever signed in back then is not signed in now.
    const isCleared = await clearRefreshToken();
    await storage.set(INITIAL_LOAD, 'true');
    return isCleared;
  }

  clearInitialLoadPromise(): null {
    this.initialLoadPromise = null;
    return null;
  }

  async getInstallDate(): Promise<Date> {
    const stored = await storage.get(INSTALL_DATE);
    if (stored) return new Date(stored);
    const now = new Date();
    await storage.set(INSTALL_DATE, now.toISOString());
    return now;
  }

  /** The member is signing out: what is still on its way belongs to nobody. */
  endSession(): void {
    this.session += 1;
    setInUse(false);
    this.refreshPromise = null;
    this.clearInitialLoadPromise();
  }

  /** Restarts the app; during a sign-out, as soon as that has ended. */
  executeRedirectSplashscreen(): void {
    if (this.isLoggingOut) this.isRestartWaiting = true;
    else this.emit('redirectSplashscreen');
  }

  /** However many requests fail together, the member is signed out once. */
  executeRedirectSignin(): void {
    if (this.isLoggingOut) return;
    this.isLoggingOut = true;
    this.emit('redirectSignin');
  }

  resetLoggingOut(): void {
    this.isLoggingOut = false;
    if (!this.isRestartWaiting) return;
    this.isRestartWaiting = false;
    this.emit('redirectSplashscreen');
  }
}
