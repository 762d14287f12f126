/*
 * Checks how a photo is picked, replaced and drawn, with the image picker mocked. AttachPhoto is
 * tried with a picker that yields a photo, nothing or an error, then with a change that goes
 * through a modal. ImageCollection gets its photos in several shapes, to see which address reaches
 * the native image.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { phone, renderInScreen, settle } from '@tests/harness';
import { Image } from 'react-native';
import { selectImage } from '@/platform/photos/imagePicker';
import { AttachPhoto } from './AttachPhoto';
import { ImageCollection } from './ImageCollection';

jest.mock('@/platform/photos/imagePicker');

// Each row gives the picker's ending, the calls that the callback should get and the reports that
// should be made. One alert is expected for each report, so making no choice stays silent.
test.each([
  [
    'a photo',
    async () => ({ base64: 'AA', size: 1, uri: '' }),
    [[{ data: 'AA', isLoading: false, size: 1 }]],
    [],
  ],
  ['no choice', async () => undefined, [], []],
  ['a failure', () => Promise.reject(new Error('error_crop_image')), [], ['Error with AttachPhoto']],
])('the picker ends with %s', async (_case, picker, attached, reports) => {
  jest.mocked(selectImage).mockImplementation(picker);
  const attach = jest.fn();
  renderInScreen(<AttachPhoto onPhotoAttached={attach} />);
  fireEvent.press(screen.getByLabelText('Add a photo'));
  await settle();
  expect([attach.mock.calls, phone.reports()]).toEqual([attached, reports]);
  expect(screen.queryAllByRole('alert')).toHaveLength(reports.length);
});

// One mock takes both callbacks, so its list of calls also proves their order: the removal first,
// then the new photo.
test('a photo being changed stays until its replacement has come', () => {
  const steps = jest.fn();
  const { navigation } = renderInScreen(
    <AttachPhoto changePhoto isDisabled removeImage={() => steps('removed')} onPhotoAttached={steps} />,
  );
  fireEvent.press(screen.getByLabelText('Change your photo'));
  expect(steps).not.toHaveBeenCalled();

  const [, options] = jest.mocked(navigation.showModal).mock.calls[0] as unknown as [
    string,
    { passProps: { onPhotoAttached: (photo: object) => void } },
  ];
  options.passProps.onPhotoAttached({ data: 'new' });
  expect(steps.mock.calls).toEqual([['removed'], [{ data: 'new' }]]);
});

// A web address is kept even with base64 data at hand, while a file with base64 data is drawn from
// that data.
test.each([
  [{ data: 'AA' }, '', 'data:image/jpeg;base64,AA'],
  [{ data: 'file:///a', base64: 'BB' }, 'BB', 'data:image/jpeg;base64,BB'],
  [{ data: 'https://club.example/a' }, 'BB', 'https://club.example/a'],
  ['file:///a', '', 'file:///a'],
])('%j (%s) is drawn from %s, and removed by its place', (photo, base64Data, uri) => {
  const remove = jest.fn();
  renderInScreen(
    <ImageCollection
      postImageValue={{ a: 'x', b: photo }}
      base64Data={base64Data}
      removeImageAtIndex={remove}
    />,
  );
  expect(screen.UNSAFE_getAllByType(Image)[1]?.props.source).toEqual({ uri });
  fireEvent.press(screen.getByLabelText('remove second image button'));
  expect(remove).toHaveBeenCalledWith(1);
});
