/*
 * Answers the requests by which people register, recover their access and look after their
 * accounts. Everything is kept in `store.state`, where an account, its secrets and its profile are
 * separate records under the same id. The routes form three groups: those open to anybody, and two
 * versions behind `signedIn`, whose handlers read the caller from `memberId`. Handlers that change
 * an account first pass the path's id through `own` and answer 403 when it gives nothing. Records
 * are changed in place.
 */
import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import { Hono } from 'hono';
import type { AccountRecord } from '@/auth/account/accountSelectors';
import { AccountState, MemberType } from '@/auth/account/accountState';
import { antiforgery, giveAntiforgeryToken } from './antiforgery';
import { done, type Env, type FieldError, invalid, notFound, origin, readBody, refuse } from './http';
import { hashPassword, signedIn } from './identity';
import type { Account } from './records';
import { emptyProfile } from './seed/members';
import type { Store } from './state';

/**
 * Sent to the client as it stands. `createAccount` reads the two lengths from here but tests for a
 * digit and a letter with patterns of its own, so changing those flags takes a change there, too.
 */
const passwordRules = {
  maxLength: 64,
  requiredLength: 12,
  requiredUniqueCharacters: 1,
  requireDigit: true,
  requireLetter: true,
  requireLowerCase: false,
  requireUppercase: false,
  requireNonAlphanumeric: false,
};

const currentVersion = '1.0.0';

/**
 * Serves both registration, where each becomes a text, and the PATCH route, where these are the
 * texts a member may change. A field added here also needs its line in the new account below.
 */
const contactFields = [
  'firstName',
  'lastName',
  'phoneNumber',
  'country',
  'addressLine1',
  'addressLine2',
  'addressLine3',
  'city',
  'county',
  'state',
  'zip',
] as const;
/**
 * The PATCH route takes these only as numbers.
 */
const settingFields = ['pushOptOut', 'weightUnit', 'heightUnit'] as const;

/** What any member may see of another one. */
const publicFields = [
  'id',
  'userName',
  'firstName',
  'avatar',
  'memberType',
  'roles',
  'createdDateUTC',
] as const;

/**
 * Leaves out keys that the source lacks instead of setting them to undefined. So a body with only
 * `city` changes only `city` when the result is assigned to an account.
 */
const pick = <Source extends object, Key extends keyof Source>(source: Source, keys: readonly Key[]) =>
  Object.fromEntries(keys.filter((key) => key in source).map((key) => [key, source[key]])) as Pick<
    Source,
    Key
  >;

/**
 * Numeric collation compares runs of digits as numbers: '1.9.0' comes before '1.10.0', which plain
 * text order would reverse.
 */
const compareVersions = (a: string, b: string) => a.localeCompare(b, 'en', { numeric: true });

/**
 * The registration form's body. It is read as a Partial, so `createAccount` must check each field
 * or give it a default.
 */
type NewAccount = {
  [Field in
    | (typeof contactFields)[number]
    | 'email'
    | 'password'
    | 'dateOfBirth'
    | 'securityQuestionAnswer'
    | 'cardNumber']: string;
} & {
  height: number;
  initialWeight: number;
  weightUnit: 0 | 1;
  heightUnit: 0 | 1;
  securityQuestionId: number;
  isPregnant: boolean;
  isBreastfeeding: boolean;
  isGroupRegister: boolean;
};

const securityQuestions = [
  'What was the name of your first school?',
  'What was your first pet called?',
  'In which town were you born?',
];

export function accountService(store: Store) {
  const accounts = () => Object.values(store.state.accounts);
  // Ignores case, and spaces around the given address, so one address can't register twice in
  // different spellings.
  const byEmail = (email: unknown) =>
    accounts().find((account) => account.email.toLowerCase() === String(email).trim().toLowerCase());
  const byUserName = (name: string) =>
    accounts().find((account) => account.userName.toLowerCase() === name.trim().toLowerCase());

  // Avatars are stored as paths and get the origin of the current request only on the way out. A
  // null avatar stays null.
  const shown = (c: Context, account: Account) => ({
    ...account,
    avatar: account.avatar && origin(c) + account.avatar,
  });

  /** The path's account when it is the caller's own. */
  const own = (c: Context<Env>) => {
    // Both 'me' and the caller's own id lead to the caller's account; any other id gives
    // undefined, whether or not that account exists.
    const id = c.req.param('id');
    return id === 'me' || id === c.get('memberId') ? store.state.accounts[c.get('memberId')] : undefined;
  };
  const notYours = (c: Context) => refuse(c, 403, 'forbidden', 'Members can only change their own account');

  // Goes from the card token to an account id by `recoveries`, then to the account. An unknown
  // token gives undefined; an account without secrets gets an empty object, so callers can read
  // its fields.
  const cardOwner = (cardToken: unknown) => {
    const account = store.state.accounts[store.state.recoveries[String(cardToken)]];
    return account && { account, secrets: store.state.secrets[account.id] ?? {} };
  };

  // Returns the new account, or a list of faults that the caller tells apart by `Array.isArray`.
  // All checks come before the first write, so a refused form leaves the state as it was.
  function createAccount(body: Partial<NewAccount>): Account | FieldError[] {
    const faults: FieldError[] = [];
    // The trimmed password is both checked and hashed, so outer spaces don't count towards its
    // length.
    const password = String(body.password ?? '').trim();
    if (!body.email?.includes('@')) faults.push({ field: 'email', code: 'email.invalid' });
    else if (byEmail(body.email)) faults.push({ field: 'email', code: 'email.exists' });
    // 'abcdefghijk1' passes with 12 characters, a letter and a digit; 'abcdefghijkl' is as long
    // but fails for want of a digit.
    if (
      password.length < passwordRules.requiredLength ||
      password.length > passwordRules.maxLength ||
      !/\d/.test(password) ||
      !/[a-z]/i.test(password)
    ) {
      faults.push({ field: 'password', code: 'password.invalid' });
    }
    const card = store.state.cards.find((candidate) => candidate.cardNumber === body.cardNumber);
    // A group member needs a known card that no account has claimed. For online members the card
    // number is not looked at.
    if (body.isGroupRegister && (!card || card.accountId)) {
      faults.push({ field: 'cardNumber', code: 'card.invalid' });
    }
    // Faults are gathered first, so the form can mark several fields at once.
    if (faults.length > 0) return faults;

    // One above the highest id: '7' and '12' lead to '13'. Ids are texts, hence the conversion. At
    // least one account must exist, as the maximum of nothing is -Infinity.
    const id = String(Math.max(...accounts().map((account) => Number(account.id))) + 1);
    const isGroup = body.isGroupRegister === true;
    const text = (field: (typeof contactFields)[number]) => String(body[field] ?? '');
    const account: Account = {
      id,
      userName: `member${id}`,
      email: String(body.email),
      emailConfirmed: false,
      avatar: null,
      memberType: isGroup ? MemberType.GROUP : MemberType.ONLINE,
      accountState: isGroup ? AccountState.GROUP_MEMBERSHIP_VALID : AccountState.ONLINE_SUBSCRIPTION_VALID,
      roles: ['Member'],
      timeZoneId: 'Europe/London',
      weightUnit: body.weightUnit ?? 0,
      heightUnit: body.heightUnit ?? 0,
      pushOptOut: 0,
      createdDateUTC: new Date().toISOString(),
      firstName: text('firstName'),
      lastName: text('lastName'),
      phoneNumber: text('phoneNumber'),
      country: text('country'),
      addressLine1: text('addressLine1'),
      addressLine2: text('addressLine2'),
      addressLine3: text('addressLine3'),
      city: text('city'),
      county: text('county'),
      state: text('state'),
      zip: text('zip'),
    };
    store.state.accounts[id] = account;
    // The date of birth is cut to its first ten characters, the date part of an ISO timestamp,
    // because the identity check compares it exactly. The profile below keeps the text in full.
    store.state.secrets[id] = {
      password: hashPassword(password),
      dateOfBirth: body.dateOfBirth?.slice(0, 10),
      securityQuestionId: body.securityQuestionId,
      securityAnswer: body.securityQuestionAnswer,
      ...(isGroup ? { groupId: store.state.clubGroups[0].id } : {}),
    };
    store.state.profiles[id] = {
      ...emptyProfile(id, account.userName, account.createdDateUTC),
      height: Number(body.height ?? 0),
      currentWeight: Number(body.initialWeight ?? 0),
      dateOfBirth: body.dateOfBirth ?? '',
      isPregnant: body.isPregnant === true,
      isBreastfeeding: body.isBreastfeeding === true,
    };
    // Claims the card, so that a second registration with it is refused.
    if (isGroup && card) card.accountId = id;
    return account;
  }

  const anonymous = new Hono()
    .get('/antiforgery', giveAntiforgeryToken('/account'))
    .get('/password-validation/member', (c) => c.json({ data: passwordRules }))
    .post('/accounts/', antiforgery({ cookie: 'required' }), async (c) => {
      const result = createAccount(await readBody<NewAccount>(c));
      if (Array.isArray(result)) return invalid(c, 'Please check the form', result);
      return c.json({ data: { id: result.id } });
    })
    .post('/accounts/verify/name', antiforgery({ cookie: 'optional' }), async (c) => {
      const { cardToken, dateOfBirth } = await readBody(c);
      const owner = cardOwner(cardToken);
      // An unknown card token and a wrong date get the same answer, so the reply doesn't tell
      // which was wrong.
      if (!owner || owner.secrets.dateOfBirth !== dateOfBirth) {
        return invalid(c, 'These details do not match our records', [
          { field: 'dateOfBirth', code: 'dateOfBirth.mismatch' },
        ]);
      }
      const securityQuestion = securityQuestions[owner.secrets.securityQuestionId ?? 0];
      // Keeps the first letter and the domain: 'anna' before the @ becomes 'a***'.
      return c.json({
        data: { securityQuestion, email: owner.account.email.replace(/^(.).*@/, '$1***@') },
      });
    })
    .post('/accounts/verify/answer', antiforgery({ cookie: 'optional' }), async (c) => {
      const { cardToken, securityQuestionAnswer } = await readBody(c);
      const expected = cardOwner(cardToken)?.secrets.securityAnswer;
      // An unknown token or an account without a stored answer fails here, too. Case and spaces
      // around the given answer don't matter.
      if (!expected || expected.toLowerCase() !== String(securityQuestionAnswer).trim().toLowerCase()) {
        return invalid(c, 'This answer does not match our records', [
          { field: 'securityQuestionAnswer', code: 'securityQuestionAnswer.mismatch' },
        ]);
      }
      return c.json({ data: { verifiedIdentityToken: randomUUID() } });
    });

  const members = new Hono<Env>()
    .use(signedIn(store))
    // HEAD, which hono hands to the GET route: is the name taken?
    .get('/accounts', (c) => (byUserName(c.req.query('userName') ?? '') ? done(c) : notFound(c)))
    .get('/accounts/me/group-membership-details', (c) => {
      const id = c.get('memberId');
      // Online members are registered without a `groupId`, so no group is found and the reply has
      // `isGroupMember` false and `group` null.
      const group = store.state.clubGroups.find(
        (candidate) => candidate.id === store.state.secrets[id]?.groupId,
      );
      const card = store.state.cards.find((candidate) => candidate.accountId === id);
      return c.json({
        memberId: id,
        isGroupMember: group !== undefined,
        membershipNumber: card?.cardNumber ?? null,
        group: group ?? null,
      });
    })
    .patch('/accounts/:id', async (c) => {
      const account = own(c);
      if (!account) return notYours(c);
      const body = await readBody<Account>(c);
      // All settings are checked before anything is assigned, so one bad value leaves the whole
      // account unchanged.
      for (const field of settingFields) {
        if (field in body && typeof body[field] !== 'number') {
          return invalid(c, `${field} must be a number`, [{ field, code: `${field}.invalid` }]);
        }
      }
      // Only the listed fields pass. Without `pick`, a body could overwrite `roles`, `memberType`
      // or the id.
      Object.assign(account, pick(body, [...settingFields, ...contactFields]));
      return done(c);
    })
    .put('/accounts/:id/avatar', async (c) => {
      const account = own(c);
      if (!account) return notYours(c);
      const { avatar } = await readBody(c);
      // Takes a data URL or bare base64, and stores only the base64 part. Anything but a text
      // becomes empty and fails the pattern below.
      const content = typeof avatar === 'string' ? avatar.replace(/^data:[^,]*,/, '') : '';
      // The type is told from the beginning of the content, not from the data URL's prefix;
      // whatever isn't recognised as PNG counts as JPEG.
      const type = content.startsWith('iVBOR') ? 'image/png' : 'image/jpeg';
      if (!/^[\w+/\s]+=*\s*$/.test(content)) {
        return invalid(c, 'The picture is missing', [{ field: 'avatar', code: 'avatar.invalid' }]);
      }
      // Every upload gets a new name, so a changed picture has a new address and caches can't show
      // the old one.
      const name = randomUUID();
      store.state.uploads[name] = { type, content };
      account.avatar = `/uploads/${name}`;
      return done(c);
    })
    .delete('/accounts/:id/avatar', (c) => {
      const account = own(c);
      if (!account) return notYours(c);
      account.avatar = null;
      return done(c);
    })
    .post('/accounts/:id/send-email-confirmation', (c) => {
      const account = own(c);
      if (!account) return notYours(c);
      return account.emailConfirmed
        ? refuse(c, 400, 'email.alreadyconfirmed', 'This email address is already confirmed')
        : done(c);
    })
    .put('/accounts/:id/username', async (c) => {
      const account = own(c);
      if (!account) return notYours(c);
      // The body is a bare JSON text, not an object. Unreadable JSON becomes null and is refused
      // as invalid.
      const name: unknown = await c.req.json().catch(() => null);
      const holder = typeof name === 'string' ? byUserName(name) : undefined;
      // The caller may be the holder: 'anna' can become 'Anna', though both count as the same
      // name.
      if (typeof name !== 'string' || !name.trim() || (holder && holder !== account)) {
        return invalid(c, 'This user name cannot be used', [
          { field: 'userName', code: holder ? 'userName.exists' : 'userName.invalid' },
        ]);
      }
      account.userName = name.trim();
      // The profile holds its own copy of the name, which must change along with the account's.
      store.state.profiles[account.id].userName = account.userName;
      return done(c);
    });

  const membersV2 = new Hono<Env>()
    .use(signedIn(store))
    .get('/accounts/:id', (c) => {
      // The caller's own account is shown in full, another member's only by `publicFields`.
      const mine = own(c);
      if (mine) return c.json({ data: shown(c, mine) satisfies AccountRecord });
      const account = store.state.accounts[c.req.param('id')];
      return account ? c.json({ data: pick(shown(c, account), publicFields) }) : notFound(c);
    })
    .delete('/accounts/:id/account-delete-request', (c) => {
      const account = own(c);
      if (!account) return notYours(c);
      // Only notes the time of the request; the account itself stays.
      store.state.secrets[account.id] = {
        ...store.state.secrets[account.id],
        deleteRequestedUTC: new Date().toISOString(),
      };
      return done(c);
    })
    .get('/api-clients/:clientId', (c) => {
      // A client that sends no version counts as '0' and is advised to update, as is any version
      // before `currentVersion`.
      const isOld = compareVersions(c.req.query('clientVersion') ?? '0', currentVersion) < 0;
      return c.json({
        data: {
          isObsolete: false,
          isSupported: true,
          isUpdateRecommended: isOld,
          storeIdForUpdate: '000000000',
          currentVersion,
        },
      });
    });

  // The order of the two /v1 groups matters: hono runs handlers as they were registered, so the
  // open routes answer before the `signedIn` of `members` is reached. The other way round,
  // registering would need a sign-in.
  return new Hono()
    .post('/request-password-reset', antiforgery({ cookie: 'required' }), async (c) => {
      const account = byEmail((await readBody(c)).email);
      if (account && store.state.secrets[account.id]?.refusal) {
        return refuse(c, 400, 'accountisarchived', 'This account is archived');
      }
      if (account && !account.emailConfirmed) {
        return refuse(c, 400, 'email.notconfirmed', 'This email address is not confirmed');
      }
      // An address without an account ends here as well and gets the same answer as a confirmed
      // one.
      return done(c);
    })
    .route('/v1', anonymous)
    .route('/v1', members)
    .route('/v2', membersV2);
}
