import { getMessage } from '@/messages/catalogue';
import { colors } from '@/ui/theme/colors';

/** The partner charity's traffic lights, from low to high. */
export const grades = (
  [
    ['green', colors.newColoursForGlycaraWork.green],
    ['amber', colors.newColoursForGlycaraWork.amber],
    ['red', colors.brandRed],
  ] as const
).map(([name, color]) => ({
  name,
  color,
  keyText: getMessage(`diabetesNutritionalInformationModal.key.${name}`),
}));
