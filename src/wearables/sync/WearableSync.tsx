import { useEffect, useState } from 'react';
import { IMPORT_LOADING, setActivityImportId } from '@/activity/activityImports';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { followImport } from './followImport';

type WearableSyncProps = { activityImportId: string | null; hasAccessToken: boolean };

/** Draws nothing. Follows the import that is under way, also one saved by an earlier run of the app. */
export const WearableSync = ({ activityImportId, hasAccessToken }: WearableSyncProps) => {
  const dispatch = useAppDispatch();

  // The answer to a request of an earlier run will never come.
  const [isLeftOver] = useState(activityImportId === IMPORT_LOADING);
  useEffect(() => {
    if (isLeftOver) dispatch(setActivityImportId(null));
  }, [isLeftOver, dispatch]);

  useEffect(() => {
    if (!activityImportId || activityImportId === IMPORT_LOADING || !hasAccessToken) return;
    return dispatch(followImport(activityImportId));
  }, [activityImportId, hasAccessToken, dispatch]);

  return null;
};

export const WearableSyncContainer = () => (
  <WearableSync
    activityImportId={useAppSelector(({ activityImports }) => activityImports.activityImportId)}
    hasAccessToken={useAppSelector(({ authentication }) => Boolean(authentication.accessToken))}
  />
);
