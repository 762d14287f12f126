import type { AccountStateProps } from '@/auth/account/accountStateProvider';
import { canRegister, isAtRisk, isDangerous } from '@/forms/rules/calculateBmi';
import { earliestJourneyStart } from '@/forms/rules/dates';
import { measurementLimits as limits } from '@/forms/rules/measurementLimits';
import type { PlainMessageKey } from '@/messages/catalogue';
import { dayjs } from '@/platform/dates';
import type { RestartValues } from './restartForm';

export type MemberKind = Pick<AccountStateProps, 'isGroupMember' | 'isOnlineMember'>;
type Problem = PlainMessageKey | undefined;

/** Without the day on which an online membership began, only today is certain to lie within it. */
export const earliestStartDay = (
  { isGroupMember, isOnlineMember }: MemberKind,
  { dateOfBirth, startedDateUTC }: { dateOfBirth?: string; startedDateUTC?: string },
  now: number,
): Date => {
  const earliest = earliestJourneyStart(isGroupMember ? dateOfBirth : undefined);
  const joined = dayjs(startedDateUTC ?? now).startOf('day');
  return isOnlineMember && joined.isAfter(earliest) ? joined.toDate() : earliest;
};

export const heightProblem = ({ currentHeight: height }: RestartValues): Problem => {
  if (height === undefined) return undefined;
  if (height < limits.HEIGHT_LOWER_LIMIT) return 'validation.errors.height.tooLow';
  return height > limits.HEIGHT_UPPER_LIMIT ? 'validation.errors.height.tooHigh' : undefined;
};

const rangeProblem = (weight: number): Problem => {
  if (weight > limits.WEIGHT_UPPER_LIMIT) return 'validation.errors.initialWeight.tooHigh';
  return weight < limits.WEIGHT_LOWER_LIMIT ? 'validation.errors.initialWeight.tooLow' : undefined;
};

export const startWeightProblem = (
  { startWeight: weight, currentHeight: height }: RestartValues,
  kind: MemberKind,
): Problem => {
  if (weight === undefined) return undefined;
  const isLow =
    height !== undefined &&
    ((kind.isGroupMember && isAtRisk(weight, height)) ||
      (kind.isOnlineMember && !canRegister(weight, height)));
  return rangeProblem(weight) ?? (isLow ? 'heightAndWeight.hasLowBMI' : undefined);
};

export const targetWeightProblem = ({
  targetWeight: weight,
  currentHeight: height,
}: RestartValues): Problem => {
  if (typeof weight !== 'number') return undefined;
  const outOfRange = rangeProblem(weight);
  if (outOfRange) return outOfRange;
  if (isDangerous(weight, height)) return 'targetWeight.bmiDangerous';
  return isAtRisk(weight, height) ? 'targetWeight.bmiTooLow' : undefined;
};
