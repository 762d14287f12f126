import { fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen } from '@tests/harness';
import { Image } from 'react-native';
import { openURL } from '@/navigation/links/openURL';
import {
  filterSimilarVariants,
  getFallbackVariant,
  getSrcSetFromVariants,
  getVariantUrl,
} from '../pictures/imageVariants';
import { InspirationCard } from './DailyInspirationArticle';

jest.mock('@/navigation/links/openURL', () => ({ openURL: jest.fn() }));

const target = (name: string) => ({ link: `/${name}`, image: { src: `https://pictures.example/${name}` } });
const pickers = {
  ...target('own'),
  recipePicker: target('recipe'),
  featurePicker: target('feature'),
  storyPicker: target('story'),
};

test.each([
  ['LinkInspiration', '/own', 'own'],
  ['RecipeInspiration', '/recipe', 'recipe'],
  ['FeatureInspiration', '/feature', 'feature'],
  ['SuccessStoryInspiration', '/story', 'story'],
  ['Unheard', '/halvora-essentials', 'own'],
])('%s opens %s', (_type, link, picture) => {
  renderInScreen(<InspirationCard dailyInspiration={{ ...pickers, _type }} />);
  fireEvent.press(screen.getByRole('link'));
  expect(openURL).toHaveBeenLastCalledWith(link, expect.anything(), expect.anything());
  // Jest's phones are 750 points wide.
  const uri = `https://pictures.example/${picture}?width=800&height=640`;
  expect(screen.UNSAFE_getByType(Image).props.source).toEqual({ uri });
});

test('picture variants', () => {
  expect([getVariantUrl(undefined, 1), getVariantUrl('', 1)]).toEqual([undefined, '']);
  expect(getVariantUrl('/a?b=1', 400, 400 / 240)).toBe('/a?b=1&width=400&height=240');
  expect(getVariantUrl('/a', 400, 0)).toBe('/a?width=400');
  expect(filterSimilarVariants([500, 480, 510, 600])).toEqual([480, 510, 600]);
  expect(getFallbackVariant([480, 640, 1920])).toBe(640);
  expect(getSrcSetFromVariants('/a', [480, 640]).srcSet).toBe('/a?width=480 480w,/a?width=640 640w');
});
