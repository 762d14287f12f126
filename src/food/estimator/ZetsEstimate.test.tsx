import { fireEvent, screen } from '@testing-library/react-native';
import { openAppAs } from '@tests/harness';
import { initializeForm } from '@/forms/state/formState';
import { ZetsEstimateContainer } from './ZetsEstimateContainer';

test('however it was closed, the estimator opens with an empty label for the food last searched for', async () => {
  const app = await openAppAs('group');
  for (const query of ['beans', 'soup']) {
    app.store.dispatch(initializeForm('foodSearch', { query }));
    const { unmount } = await app.showScreen(ZetsEstimateContainer, {});
    const shown = ['ProductName', 'Fat'].map((field) => screen.getByTestId(`ZetsEstimate${field}`));
    expect(shown.map(({ props }) => props.value)).toEqual([query, '']);
    for (const field of shown) fireEvent.changeText(field, '10');
    unmount();
  }
});
