import type { UserPresetRecord } from '@/core/records/member';
import { apiCommand } from '@/store/requests/apiCommand';
import { apiQuery } from '@/store/requests/apiQuery';
import type { AppThunk } from '@/store/thunk';

// The member's saved alerts. The store changes when the server has; a failure goes to the caller.

type Preset = Partial<UserPresetRecord>;

export const getUserPresets = (): AppThunk<Promise<void>> => async dispatch => {
  const { data } = await dispatch(apiQuery({ query: { domain: 'userPresets', key: 'getUserPresets' } }));
  dispatch({ type: 'SET_USER_PRESETS', payload: { data: data.data, loaded: true } });
};

export const createUserPreset =
  (preset: Preset): AppThunk<Promise<void>> =>
  async dispatch => {
    const { data } = await dispatch(apiCommand('userPresets.create', { data: preset }));
    dispatch({ type: 'CREATE_USER_PRESET', payload: { data: data.data } });
  };

export const updateUserPreset =
  ({ presetId, data: preset }: { presetId: string; data: Preset }): AppThunk<Promise<void>> =>
  async dispatch => {
    const { data } = await dispatch(apiCommand('userPresets.edit', { presetId, data: preset }));
    dispatch({ type: 'UPDATE_USER_PRESET', payload: { data: data.data } });
  };

export const deleteUserPreset =
  ({ presetId }: { presetId: string }): AppThunk<Promise<void>> =>
  async dispatch => {
    await dispatch(apiCommand('userPresets.delete', { presetId }));
    dispatch({ type: 'DELETE_USER_PRESET', payload: { presetId } });
  };
