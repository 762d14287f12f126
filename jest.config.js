const { existsSync, readdirSync, readFileSync } = require('node:fs');
const { dirname, join } = require('node:path');

// Where most members live, and where summer time shows whether a time is read as UTC.
process.env.TZ = 'Europe/London';

const SCRIPT = '\\.[jt]sx?$';

const project = (platform, testMatch) => {
  const preset = require(`jest-expo/${platform}/jest-preset`);
  const [first, ...rest] = preset.transformIgnorePatterns;
  const [babel, options] = preset.transform[SCRIPT];
  return {
    preset: `jest-expo/${platform}`,
    displayName: platform,
    testMatch,
    modulePathIgnorePatterns: ['<rootDir>/dist'],
    moduleNameMapper: {
      // Pictures are stored at two scales, of which only Metro makes one.
      '\\.webp$': '<rootDir>/tests/picture.js',
      '^@tests/(.*)$': '<rootDir>/tests/$1',
    },
    setupFiles: ['react-native-gesture-handler/jestSetup'],
    setupFilesAfterEnv: ['<rootDir>/tests/setup.ts'],
    transform: { [SCRIPT]: [babel, { ...options, plugins: [require.resolve('./tests/importAsRequire')] }] },
    transformIgnorePatterns: [
      first.replace('native-base|', 'react-redux|jose|@shopify/flash-list|native-base|'),
      ...rest,
    ],
  };
};

const asksWhichPhone = (file) =>
  existsSync(file) && /\bPlatform\.|platformFlags/.test(readFileSync(file, 'utf8'));

/** The test, or a module of its own room that it imports, asks which phone it is on or has a file for one. */
const differsByPhone = (test) =>
  asksWhichPhone(test) ||
  [...readFileSync(test, 'utf8').matchAll(/from '(\.[^']+)'/g)].some(([, path]) =>
    ['.ts', '.tsx'].some((ending) => {
      const module = join(dirname(test), path);
      return (
        asksWhichPhone(module + ending) ||
        ['.ios', '.android'].some((phone) => existsSync(module + phone + ending))
      );
    }),
  );

const androidTests = readdirSync(join(__dirname, 'src'), { recursive: true })
  .filter((file) => /\.test\.tsx?$/.test(file) && differsByPhone(join(__dirname, 'src', file)))
  .map((file) => `<rootDir>/src/${file.replaceAll('\\', '/')}`);

module.exports = {
  projects: [project('ios', ['<rootDir>/{src,tests}/**/*.test.ts?(x)']), project('android', androidTests)],
  // A file's first test also compiles the stand-ins and whatever it draws, on a machine that may be busy.
  testTimeout: 120_000,
};
