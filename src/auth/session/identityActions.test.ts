import { storeIdentity } from './identityActions';

test.each([
  [
    [{ parsedClaims: { sub: '7', email: 'a@b.c', role: 'Member' } }, { parsedClaims: { sub: '8' } }],
    { sub: '7', email: 'a@b.c' },
  ],
  [[], null],
])('of the identities %j, %j is handed on', (identities, claims) => {
  expect(storeIdentity({ identities }).payload).toEqual(claims);
});
