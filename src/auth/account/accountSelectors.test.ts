import { openApp } from '@tests/harness';
import { setUserInfo } from '../session/authentication';
import { userAndEntityIdSelector, userGroupIdsSelector } from './accountSelectors';

const memberOf = (group_id?: string | string[]) => {
  const { store } = openApp();
  store.dispatch(setUserInfo({ sub: '7', group_id }));
  return store;
};

test.each([
  [undefined, 'me', '7'],
  [7, 'me', '7'],
  ['8', '8', '8'],
])('member 7 asks for the id %s as %s, and keeps the answer under %s', (id, selectedId, entityId) => {
  expect(userAndEntityIdSelector(memberOf().getState, id)).toEqual({ selectedId, entityId });
});

test.each([
  [undefined, []],
  ['a', ['a']],
  [
    ['a', 'b'],
    ['a', 'b'],
  ],
])('the claim %j makes the groups %j', (claim, groups) => {
  expect(userGroupIdsSelector(memberOf(claim).getState())).toEqual(groups);
});
