import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInScreen } from '@tests/harness';
import { useSchemaForm } from '@/forms/stepper/useSchemaForm';
import { type PickedImage, selectImage } from '@/platform/photos/imagePicker';
import { PackageUploader } from './PackageUploader';
import type { PackageUploadValues } from './packagePhotos';

jest.mock('@/platform/photos/imagePicker', () => ({
  ...jest.requireActual('@/platform/photos/imagePicker'),
  selectImage: jest.fn(),
}));

const jpeg = '/9j/4AAQ';
const image = (more: Partial<PickedImage> = {}): PickedImage => ({
  base64: jpeg,
  size: 6,
  uri: 'file:///a',
  ...more,
});

const Form = ({ onSubmit }: { onSubmit: () => void }) => {
  const form = useSchemaForm<PackageUploadValues>({ initialValues: { comment: '' }, onSubmit });
  return <PackageUploader {...form} />;
};

const draw = () => renderInScreen(<Form onSubmit={jest.fn()} />);

const press = (label: string) => act(async () => fireEvent.press(screen.getByLabelText(label)));
const canSend = () => screen.queryByRole('button', { name: 'Send photos', disabled: false }) !== null;

test.each([
  ['a PNG', image({ base64: 'iVBORw0KGgoAAA' }), null],
  ['the largest allowed', image({ size: 15_728_640 }), null],
  ['a byte more', image({ size: 15_728_641 }), /too big/],
  ['another kind of file', image({ base64: 'R0lGODlh' }), /don't support this file type/],
  ['a failing picker', new Error('no picker'), /something's gone wrong/],
  ['no choice', undefined, null],
])('%s', async (_case, picked, refusal) => {
  jest.mocked(selectImage).mockImplementation(async () => {
    if (picked instanceof Error) throw picked;
    return picked;
  });
  draw();
  await press('Front of pack, Required');
  expect(screen.queryByText(/too big|support|wrong/)?.props.children ?? '').toMatch(refusal ?? /^$/);
  const isKept = !refusal && picked !== undefined;
  expect(screen.queryByLabelText('remove Front of pack image button') !== null).toBe(isKept);
});

test('photos that arrive late and out of order are all kept; all required ones must be there', async () => {
  const arrive: ((picked: PickedImage) => void)[] = [];
  jest.mocked(selectImage).mockImplementation(() => new Promise((resolve) => arrive.push(resolve)));
  draw();
  await press('Front of pack, Required');
  await press('Nutritional information, Required');
  await act(async () => arrive[1]?.(image()));
  expect(canSend()).toBe(false);
  await act(async () => arrive[0]?.(image()));
  expect(canSend()).toBe(true);

  await press('remove Nutritional information image button');
  expect(canSend()).toBe(false);
});
