import { View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { circle } from '@/ui/theme/circle';

const { colors } = appTheme;

export const BonavitType = {
  CALCIUM: 'CALCIUM',
  FIBRE: 'FIBRE',
  HEALTHY_FATS: 'HEALTHY_FATS',
} as const;
export type BonavitType = (typeof BonavitType)[keyof typeof BonavitType];

const looks = {
  CALCIUM: { icon: iconNames.BONAVIT_CALCIUM, color: colors.blue400, label: 'food.bxA' },
  FIBRE: { icon: iconNames.BONAVIT_FIBRE, color: colors.orange400, label: 'food.bxB' },
  HEALTHY_FATS: { icon: iconNames.BONAVIT_HEALTHY_FATS, color: colors.banana500, label: 'food.bxC' },
} as const;

type BonavitCircleProps = { type: BonavitType; iconSize?: number; circleSize?: number };

export const BonavitCircle = ({ type, iconSize = 16, circleSize = 24 }: BonavitCircleProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const look = looks[type];
  if (!look) throw new Error(`Unsupported bonavit type: ${type}`);
  return (
    <View
      accessible
      role="img"
      aria-label={getMessage(look.label)}
      style={[circle(circleSize), { backgroundColor: look.color }]}
    >
      <Icon name={look.icon} size={iconSize} color={colors.white} />
    </View>
  );
};
