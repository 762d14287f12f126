import type { ReactNode } from 'react';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { colors } from '@/ui/theme/colors';

type LogoProps = { width: number; height: number };

const Mark = ({ children, ...box }: LogoProps & { children: ReactNode }) => (
  <Svg {...box} viewBox="0 0 48 48" aria-hidden>
    {children}
  </Svg>
);

const Heart = (box: LogoProps) => (
  <Mark {...box}>
    <Path
      d="M24 36C16 30 11 26 11 20a7 7 0 0 1 13-3.6A7 7 0 0 1 37 20c0 6-5 10-13 16Z"
      fill={colors.pink400}
    />
  </Mark>
);

const steps = [-2, -1, 0, 1, 2];
const diamond = steps.flatMap((x) =>
  steps.filter((y) => Math.abs(x) + Math.abs(y) <= 2).map((y) => ({ x, y })),
);

const Dots = (box: LogoProps) => (
  <Mark {...box}>
    {diamond.map(({ x, y }) => (
      <Circle key={`${x},${y}`} cx={24 + 6 * x} cy={24 + 6 * y} r={2 + x / 5} fill={colors.teal400} />
    ))}
  </Mark>
);

const RibbonHeart = (box: LogoProps) => (
  <Mark {...box}>
    <G fill="none" strokeWidth={4} strokeLinecap="round" strokeLinejoin="round">
      <Path d="M14 24.5 24 34.5" stroke={colors.banana500} />
      <Path d="M24 34.5 34 24.5" stroke={colors.green400} />
      <Path d="M14 24.5a6.4 6.4 0 0 1 9-9l1 1" stroke={colors.brandRed} />
      <Path d="M34 24.5a6.4 6.4 0 0 0-9-9l-5 5" stroke={colors.blue400} />
    </G>
  </Mark>
);

export const AppleIconSmall = () => <Heart width={48} height={48} />;
export const FitbitIconSmall = () => <Dots width={48} height={48} />;
export const GoogleFitIconSmall = () => <RibbonHeart width={48} height={48} />;

export const AppleIcon = () => <Heart width={120} height={121} />;
export const FitbitIcon = () => <Dots width={104} height={104} />;
export const GoogleFitLogo = () => <RibbonHeart width={112} height={112} />;
