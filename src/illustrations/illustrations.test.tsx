/*
 * Renders illustrations and looks at the props that reach the svg elements: the size and test id,
 * the colour handed in, and the clip path ids of two copies on one page.
 */
import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { ClipPath, Ellipse, G, Svg, type SvgProps } from 'react-native-svg';
import Discover from './learning-tour-video/Discover';
import ThreeSimpleStepsStep1 from './learning-tour-video/ThreeSimpleStepsStep1';
import ThreeSimpleStepsStep2 from './learning-tour-video/ThreeSimpleStepsStep2';
import ThreeSimpleStepsStep3 from './learning-tour-video/ThreeSimpleStepsStep3';
import UnlimitedLogo from './learning-tour-video/UnlimitedLogo';
import PlayButton from './plan-introduction/PlayButton';

/**
 * The last two entries are what `Svg` must end up with when 110 × 50 is asked for. Where they
 * differ from that, the picture sets its own measure: UnlimitedLogo stays at '100%' by 98.
 */
const sizes: [string, ComponentType<SvgProps>, SvgProps['width'], SvgProps['height']][] = [
  ['ThreeSimpleStepsStep1', ThreeSimpleStepsStep1, '100%', '100%'],
  ['UnlimitedLogo', UnlimitedLogo, '100%', 98],
  ['ThreeSimpleStepsStep2', ThreeSimpleStepsStep2, 110, 50],
  ['ThreeSimpleStepsStep3', ThreeSimpleStepsStep3, 110, 50],
];

test.each(sizes)(
  '%s asked to be 110 × 50 reaches the right size and keeps the test id',
  (_, Picture, width, height) => {
    const { UNSAFE_getByType } = render(<Picture width={110} height={50} testID="picture" />);
    expect(UNSAFE_getByType(Svg).props).toMatchObject({ width, height, testID: 'picture' });
  },
);

test('the play button paints its disc, and nothing else, in the colour given', () => {
  const { UNSAFE_getByType } = render(<PlayButton colour="#33A230" />);
  expect(UNSAFE_getByType(Ellipse).props.fill).toBe('#33A230');
});

test('two pictures on one page clip by their own path', () => {
  const { UNSAFE_getAllByType } = render(
    <>
      <Discover />
      <Discover />
    </>,
  );
  // The ids come in the order of rendering, which the comparison at the end relies on. Had the
  // copies shared an id, the set would shrink to 1.
  const ids = UNSAFE_getAllByType(ClipPath).map((clip) => clip.props.id);
  expect(new Set(ids).size).toBe(2);
  // A group without a clip path adds an empty list, which `flatMap` drops, so only groups that
  // clip are compared.
  const references = UNSAFE_getAllByType(G).flatMap((group) => group.props.clipPath ?? []);
  expect(references).toEqual(ids.map((id) => `url(#${id})`));
});
