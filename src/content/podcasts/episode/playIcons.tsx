import Svg, { Circle, Path } from 'react-native-svg';
import { colors } from '@/ui/theme/colors';

const TRIANGLE = 'M16.5 14v12l10-6z';
const BARS = 'M15 14h1.5v12H15zM23.5 14H25v12h-1.5z';

const Disc = ({ sign, isWhite }: { sign: string; isWhite?: boolean }) => (
  <Svg width={isWhite ? 56 : 40} height={isWhite ? 56 : 40} viewBox="0 0 40 40">
    <Circle
      cx={20}
      cy={20}
      r={20}
      fill={isWhite ? colors.white : colors.brandRed}
      opacity={isWhite ? 1 : 0.254}
    />
    <Path d={sign} fill={colors.brandRed} stroke={colors.brandRed} strokeWidth={2.5} strokeLinejoin="round" />
  </Svg>
);

export const PlayIconWhite = () => <Disc sign={TRIANGLE} isWhite />;
export const PauseIconWhite = () => <Disc sign={BARS} isWhite />;
export const PlayIcon = () => <Disc sign={TRIANGLE} />;
export const PauseIcon = () => <Disc sign={BARS} />;
