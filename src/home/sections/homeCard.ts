import { cardShadow } from '@/ui/theme/cardShadow';
import { colors } from '@/ui/theme/colors';
import { size } from '@/ui/theme/size';

export const homeCard = {
  ...cardShadow,
  marginHorizontal: size(4),
  marginBottom: size(4),
  padding: size(4),
  borderRadius: size(4),
  borderWidth: 1,
  borderColor: colors.veryLightTone,
  backgroundColor: colors.white,
} as const;
