import fs from 'node:fs';
import example from '../builds/production.example.json';

const { readBuild } = require('../builds/readBuild');

/** Reads the example with some of its settings changed. */
const readExample = (changes: object) => {
  const changed = JSON.stringify({ ...example, CONFIG: { ...example.CONFIG, ...changes } });
  const { readFileSync } = fs;
  jest
    .spyOn(fs, 'readFileSync')
    .mockImplementation((file, options) =>
      String(file).endsWith('example.json') ? changed : readFileSync(file, options),
    );
  let read = readBuild;
  jest.isolateModules(() => {
    read = require('../builds/readBuild').readBuild;
  });
  return read({ HALVORA_BUILD: 'production.example' });
};

afterEach(() => jest.restoreAllMocks());

test('the example for production is complete', () => {
  expect(readBuild({ HALVORA_BUILD: 'production.example' })).toEqual(example);
});

test.each([
  [{ api: { ...example.CONFIG.api, food: undefined } }, 'CONFIG.api.food.host is missing'],
  [{ oidc: { authority: '' } }, 'CONFIG.oidc.authority must be an https address'],
  [{ groupSearchUrl: '{host}/groups' }, 'not "http://localhost:4010/groups"'],
  [{ liveChat: { serviceAPI: 'http://chat.example' } }, 'CONFIG.liveChat.serviceAPI must be'],
])('a production build is refused (%#)', (changes, fault) => {
  expect(() => readExample(changes)).toThrow(fault);
});

test.each([
  [{ ACTION: 'install' }, 'Set HALVORA_BUILD'],
  [{ HALVORA_BUILD: 'staging' }, 'There is no builds/staging.json'],
])('with %j nothing is built', (env, fault) => {
  expect(() => readBuild(env)).toThrow(fault);
});
