import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/theme/colors';
import { size } from '@/ui/theme/size';
import { FLAG_SIZE, flagLooks } from '../flagLooks';
import type { Geometry } from '../geometry';
import { pointRadius } from '../measures';

const LINES_START = size(6);
const DASHES = '3 3';

type Props = Pick<Geometry, 'yLabels' | 'flags'> & { width: number; height: number };

/** A guide line for each weight label, and those flags that the axis reaches. */
export const GraphLines = ({ width, height, yLabels, flags }: Props) => {
  const axisHeight = height - 2 * pointRadius;
  // On the middle of a point, where a thin line is sharp.
  const topOf = (y: number) => Math.floor(height - pointRadius - y) + 0.5;
  const rule = (y: number) => ({ x1: LINES_START, x2: width, y1: topOf(y), y2: topOf(y) });
  const shownFlags = (['initialWeight', 'dekla', 'target'] as const).flatMap((key) => {
    const y = flags[key];
    return y !== null && Math.abs(y - axisHeight / 2) <= height / 2 ? [{ key, y, ...flagLooks[key] }] : [];
  });

  return (
    <View style={styles.lines}>
      <Svg width={width} height={height}>
        {yLabels.map(({ key }, index) => (
          <Line
            key={key}
            {...rule(axisHeight * (1 - index / (yLabels.length - 1)))}
            stroke={colors.lightTone}
            strokeDasharray={index % 2 ? DASHES : undefined}
          />
        ))}
        {shownFlags.map(({ key, y, color }) => (
          <Line key={key} {...rule(y)} stroke={color} strokeDasharray={DASHES} />
        ))}
      </Svg>
      {shownFlags.map(({ key, y, name, color }) => (
        <Icon
          key={key}
          name={name}
          color={color}
          size={FLAG_SIZE}
          style={[styles.flag, { top: topOf(y) - FLAG_SIZE / 2 }]}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ lines: { flex: 1 }, flag: { position: 'absolute', left: size(1) } });
