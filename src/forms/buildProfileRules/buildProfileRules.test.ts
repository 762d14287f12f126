import { canWeighIn, isAtRisk, isBmiRangeSafe, isDangerous, isTransferBmiRangeSafe } from './bmi';
import { getBuildProfileStep } from './steps';
import { validateUsername } from './userName';

const errorMessages = { required: 'required', invalid: 'invalid', maxLength: 'long', minLength: 'short' };

test.each([
  [null, { userName: 'required' }],
  ['jo', { userName: 'short' }],
  ['j_', { userName: 'invalid' }],
  ['.jo', { userName: 'invalid' }],
  ['jo._b', { userName: 'invalid' }],
  ['zoë', { userName: 'invalid' }],
  ['j'.repeat(20), { userName: 'long' }],
  ['j'.repeat(19), null],
  ['J_o', null],
  ['jo.b', {}],
])('the user name %j, after "jo.b", gives %j', (userName, verdict) => {
  expect(validateUsername({ userName, savedUserName: 'jo.b', errorMessages })).toEqual(verdict);
});

test.each([
  [{ previousMember: '', diet: 'Vegan' }, 0],
  [{ previousMember: 1, diet: null }, 1],
  [{ previousMember: 1 }, 1],
  [{ previousMember: 1, diet: 'Vegan' }, 2],
  [{ previousMember: 0, diet: 0 }, null],
])('a profile saved as %j goes on at %j', (values, step) => {
  expect(getBuildProfileStep(values, ['previousMember', 'diet'])).toBe(step);
});

const bmi = { canWeighIn, isAtRisk, isBmiRangeSafe, isDangerous, isTransferBmiRangeSafe };

test.each([
  ['canWeighIn', 17, [false, true, true]],
  ['isDangerous', 18.5, [true, false, false]],
  ['isAtRisk', 20, [true, true, false]],
  ['isTransferBmiRangeSafe', 20, [false, true, true]],
  ['isBmiRangeSafe', 23, [false, true, true]],
] as const)('%s below, at and above a BMI of %d', (name, limit, verdicts) => {
  expect([-0.1, 0, 0.1].map((off) => bmi[name]((limit + off) * 4, 200))).toEqual(verdicts);
});
