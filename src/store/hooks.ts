import { useDispatch, useSelector, useStore } from 'react-redux';
import type { AppStore } from './buildStore';
import type { AppDispatch, RootState } from './types';

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch: () => AppDispatch = useDispatch;
export const useAppStore = useStore as unknown as () => AppStore;
