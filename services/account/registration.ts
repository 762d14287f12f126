import { Hono } from 'hono';
import { AccountState, MemberType } from '@/auth/account/accountState';
import { type FieldError, invalid, readBody } from '../http';
import { hashPassword } from '../identity/passwords';
import type { Store } from '../state';
import { antiforgery } from './antiforgery';
import { accountByEmail, allAccounts } from './lookUp';
import type { Account, contactFields } from './records';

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

export const isStrongPassword = (password: string) =>
  password.length >= passwordRules.requiredLength &&
  password.length <= passwordRules.maxLength &&
  /\d/.test(password) &&
  /[a-z]/i.test(password);

type NewAccount = {
  [Field in
    | (typeof contactFields)[number]
    | 'email'
    | 'password'
    | 'gender'
    | 'dateOfBirth'
    | 'securityQuestionAnswer'
    | 'cardNumber'
    | 'pin']: string;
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

export function registrationRoutes(store: Store) {
  function createAccount(body: Partial<NewAccount>): Account | FieldError[] {
    const faults: FieldError[] = [];
    const password = String(body.password ?? '');
    if (!body.email?.includes('@')) {
      faults.push({ field: 'email', code: 'email.invalid', message: 'Please enter a valid email address' });
    } else if (accountByEmail(store, body.email)) {
      faults.push({
        field: 'email',
        code: 'email.exists',
        message: 'This email address is already registered',
      });
    }
    if (!isStrongPassword(password.trim())) {
      faults.push({
        field: 'password',
        code: 'password.invalid',
        message: 'Please choose a stronger password',
      });
    }
    const card = store.state.account.cards.find((candidate) => candidate.cardNumber === body.cardNumber);
    if (body.isGroupRegister && (!card || card.accountId || card.isStopped || card.pin !== body.pin)) {
      faults.push({
        field: 'cardNumber',
        code: 'card.invalid',
        message: 'This membership card can’t be registered',
      });
    }
    if (faults.length > 0) return faults;

    const id = String(Math.max(...allAccounts(store).map((account) => Number(account.id))) + 1);
    const joined = store.now().toISOString();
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
      gender: body.gender === 'Male' ? 0 : 1,
      createdDateUTC: joined,
      startedDateUTC: joined,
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
    store.state.account.accounts[id] = account;
    store.state.account.secrets[id] = {
      password: hashPassword(password),
      dateOfBirth: body.dateOfBirth?.slice(0, 10),
      securityQuestionId: body.securityQuestionId,
      securityAnswer: body.securityQuestionAnswer,
      ...(isGroup ? { groupId: store.state.account.clubGroups[0]?.id } : {}),
    };
    store.happenings.emit('registered', {
      memberId: id,
      measurements: {
        height: Number(body.height ?? 0),
        currentWeight: Number(body.initialWeight ?? 0),
        dateOfBirth: body.dateOfBirth ?? '',
        isPregnant: body.isPregnant === true,
        isBreastfeeding: body.isBreastfeeding === true,
      },
    });
    if (isGroup && card) card.accountId = id;
    return account;
  }

  return new Hono()
    .get('/v1/password-validation/member', (c) => c.json({ data: passwordRules }))
    .post('/v1/accounts/', antiforgery({ cookie: 'required' }), async (c) => {
      const result = createAccount(await readBody<NewAccount>(c));
      if (Array.isArray(result)) return invalid(c, 'Please check the form', result);
      return c.json({ data: { id: result.id } });
    });
}
