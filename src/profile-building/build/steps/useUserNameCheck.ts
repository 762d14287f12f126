import { useEffect, useRef, useState } from 'react';
import { getAccount } from '@/auth/account/accountActions';
import { userAccountSelector } from '@/auth/account/accountSelectors';
import { checkUserNameRegistered } from '@/auth/profile/mobileProfileActions';
import { isFinalRefusal, refusalOf } from '@/gateway/GatewayError';
import { getMessage } from '@/messages/catalogue';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { usernameMaxLength, usernameMinLength, usernameValid } from '../schemas';
import type { StepProps } from '../values';

const localChecks = [
  [usernameValid, 'editProfile.errors.username.invalid'],
  [usernameMaxLength, 'editProfile.errors.username.maxlength'],
  [usernameMinLength, 'editProfile.errors.username.minlength'],
] as const;

const faultOf = (name: string) => {
  const failed = name ? localChecks.find(([isMet]) => !isMet(name)) : undefined;
  return failed && getMessage(failed[1]);
};

export type Verdict = { availability?: 'available' | 'taken'; fault?: string };

const reasonOf = (refusal: unknown) => {
  const { fields, message } = refusalOf(refusal) ?? {};
  return fields?.[0]?.message || message || getMessage('buildProfile.errors.availableUsernameRequired');
};

/** Whether the name in the form can be had. An answer about a name that has since been changed is dropped. */
export const useUserNameCheck = ({ setFieldValue }: StepProps['formState']) => {
  const dispatch = useAppDispatch();
  const ownName = useAppSelector((state) => userAccountSelector(state)?.userName);
  const [verdict, setVerdict] = useState<Verdict>({});
  // Leaving the field, the keyboard going and Next all ask about the same name.
  const asked = useRef<{ name: string; isFree: Promise<boolean>; wasRefused?: boolean }>(undefined);
  /** What the service won't have, though nobody has it, and why. */
  const refused = useRef(new Map<string, string>());
  useEffect(
    () => () => {
      asked.current = undefined;
    },
    [],
  );

  const tell = (next: Verdict) => {
    setVerdict(next);
    if (next.availability) void setFieldValue('userNameValid', next.availability === 'available');
    return next;
  };

  const forget = () => {
    asked.current = undefined;
  };

  const type = (name: string) => {
    forget();
    void setFieldValue('userName', name);
  };

  /** Nothing, if the account can't be read. */
  const readOwnName = () =>
    dispatch(getAccount(true)).then(
      ({ entity }) => entity.userName ?? '',
      () => undefined,
    );

  /** The answer to an earlier save may have been lost, and the name is then taken by the member. */
  const canHave = async (name: string) =>
    (await dispatch(checkUserNameRegistered(name))) || (await readOwnName()) === name;

  /** Nothing, if the name was changed meanwhile. */
  const check = async (name: string): Promise<Verdict | undefined> => {
    if (!name) return tell({});
    if (name === ownName) return tell({ availability: 'available' });
    const fault = faultOf(name) ?? refused.current.get(name);
    if (fault) return tell({ fault });

    // A failed request counts as a refusal, too, so a refused name is asked about again.
    if (asked.current?.name !== name || asked.current.wasRefused) {
      asked.current = { name, isFree: canHave(name) };
      setVerdict({});
    }
    const question = asked.current;
    const isFree = await question.isFree;
    if (asked.current?.name !== name) return undefined;
    question.wasRefused = !isFree;
    return tell({ availability: isFree ? 'available' : 'taken' });
  };

  /** After a failed save: true if it has arrived. If not, the last verdict is out of date. */
  const hasArrived = async (name: string, failure: unknown) => {
    const isRefused = isFinalRefusal(failure);
    const held = await readOwnName();
    if (held === name) return true;
    if (held === undefined && !isRefused) return false;
    asked.current = undefined;
    const now = await check(name);
    if (!isRefused || now?.availability !== 'available') return false;
    refused.current.set(name, reasonOf(failure));
    await check(name);
    return 'stay';
  };

  /** The service suggests only free names. */
  const selectUsername = (name: string) => {
    const fault = faultOf(name) ?? refused.current.get(name);
    if (fault || !name) return setVerdict({ fault });
    type(name);
    asked.current = { name, isFree: Promise.resolve(true) };
    tell({ availability: 'available' });
  };

  return { verdict, type, check, forget, hasArrived, selectUsername };
};
