const project = (platform) => {
  const [first, ...rest] = require(`jest-expo/${platform}/jest-preset`).transformIgnorePatterns;
  return {
    preset: `jest-expo/${platform}`,
    displayName: platform,
    testMatch: ['<rootDir>/src/**/*.test.ts?(x)', '<rootDir>/tests/**/*.test.ts?(x)'],
    // Pictures are stored at two scales, of which only Metro makes one.
    moduleNameMapper: { '\\.webp$': '<rootDir>/tests/picture.js' },
    setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/tests/setup.ts'],
    transformIgnorePatterns: [first.replace('native-base|', 'react-redux|native-base|'), ...rest],
  };
};

// The same tests run twice, so that both phones' file variants are exercised.
module.exports = { projects: [project('ios'), project('android')] };
