// Drawn by `npm run illustrations`.

import { Ellipse, G, Path, Svg } from 'react-native-svg';

/**
 * Only the disc takes `colour`; the triangle stays white. The disc is 48 wide but 2 × 23.579 =
 * 47.158 high, so it touches the top, not the bottom.
 */
export default function PlayButton({ colour }: { colour: string }) {
  return (
    <Svg width={48} height={48} viewBox="0 0 48 48">
      <G fill="none" fillRule="evenodd">
        <Ellipse fill={colour} cx={24} cy={23.579} rx={24} ry={23.579}></Ellipse>
        <Path
          fill="#FFF"
          d="M20.9 15.35l12.33 7.82a1 1 0 0 1 .01 1.68l-12.25 7.9a1 1 0 0 1-1.54-.84l-.08-15.71a1 1 0 0 1 1.53-.85z"
        />
      </G>
    </Svg>
  );
}
