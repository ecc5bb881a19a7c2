import { useDispatch, useSelector } from 'react-redux';

import type { StoreState } from './state';
import type { AppDispatch } from './thunk';

export const useAppSelector = useSelector.withTypes<StoreState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
