import { getItemAsync } from 'expo-secure-store';
import { secureStore } from './secureStore';

jest.unmock('./secureStore');
jest.mock('expo-secure-store', () => ({ getItemAsync: jest.fn() }));

const busy = new Error('Could not decrypt the value');

test('a read that fails is tried again before anybody hears of it', async () => {
  const answers = jest.mocked(getItemAsync);
  answers.mockRejectedValueOnce(busy).mockRejectedValueOnce(busy).mockResolvedValueOnce('token');
  await expect(secureStore.read('refreshtoken')).resolves.toBe('token');
  answers.mockRejectedValue(busy);
  await expect(secureStore.read('refreshtoken')).rejects.toBe(busy);
  expect(answers).toHaveBeenCalledTimes(6);
});
