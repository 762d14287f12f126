import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { screenIds } from '../../config/screenIds';
import { useSchemaForm } from '../../forms/core/useSchemaForm';
import { useLocaleAndNavigation } from '../../platform/navigation/localeAndNavigation';
import { popTo } from '../../platform/navigation/moves';
import type { AppDispatch } from '../../store/types';
import { PackageUploader } from './PackageUploader';
import type { PackageUploadValues } from './packagePhotos';
import { sendPackage } from './sendPackage';

const SUBMITTED = 'Submitted';

export type PackageUploaderContainerProps = {
  /** The scanned code, when it was a scan that led here. */
  barcodes?: string;
  /** Opened from the estimator, to which the member returns. */
  fromZets?: boolean;
};

export const PackageUploaderContainer = ({ barcodes, fromZets }: PackageUploaderContainerProps) => {
  const dispatch = useDispatch<AppDispatch>();
  const { dismissAllModals } = useLocaleAndNavigation();
  const { status, ...form } = useSchemaForm<PackageUploadValues>({
    initialValues: { comment: '' },
    onSubmit: async (values, { setStatus }) => {
      if (await dispatch(sendPackage(values, barcodes))) setStatus(SUBMITTED);
    },
  });

  const leave = useEffectEvent(() =>
    dismissAllModals(() => {
      if (!fromZets) void popTo(screenIds.FOOD_SEARCH);
    }),
  );
  useEffect(() => {
    if (status === SUBMITTED) leave();
  }, [status]);

  return <PackageUploader {...form} />;
};
