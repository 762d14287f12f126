import { ProgressRoundel, type ProgressRoundelProps } from './ProgressRoundel';
import { SegmentedRoundel, type SegmentedRoundelProps } from './SegmentedRoundel';

export type RingProps = ProgressRoundelProps | SegmentedRoundelProps;

/** Both kinds of ring in one, to be loaded together with what moves them. */
export const Ring = (props: RingProps) =>
  'segments' in props ? <SegmentedRoundel {...props} /> : <ProgressRoundel {...props} />;
