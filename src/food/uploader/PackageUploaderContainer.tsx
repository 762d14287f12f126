import { useEffect, useEffectEvent } from 'react';
import { screenIds } from '@/config/screenIds';
import { useSchemaForm } from '@/forms/stepper/useSchemaForm';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { dismissModal, popTo } from '@/navigation/moves';
import { useAppDispatch } from '@/store/hooks';
import { PackageUploader } from './PackageUploader';
import type { PackageUploadValues } from './packagePhotos';
import { sendPackage } from './sendPackage';

const SUBMITTED = 'Submitted';

type PackageUploaderContainerProps = {
  /** The scanned code, when it was a scan that led here. */
  barcodes?: string;
  /** Opened from the estimator, to which the member returns. */
  fromZets?: boolean;
};

export const PackageUploaderContainer = ({ barcodes, fromZets }: PackageUploaderContainerProps) => {
  const dispatch = useAppDispatch();
  const { dismissModal: close } = useLocaleAndNavigation();
  const { status, ...form } = useSchemaForm<PackageUploadValues>({
    initialValues: { comment: '' },
    onSubmit: async (values, { setStatus }) => {
      if (await dispatch(sendPackage(values, barcodes))) setStatus(SUBMITTED);
    },
  });

  const leave = useEffectEvent(async () => {
    // Unseen, as it lies beneath. What else is open, such as a post that is being written, stays.
    if (fromZets) await dismissModal(screenIds.ZETS_ESTIMATE);
    close(undefined, () => {
      if (!fromZets) void popTo(screenIds.FOOD_SEARCH);
    });
  });
  useEffect(() => {
    if (status === SUBMITTED) void leave();
  }, [status]);

  return <PackageUploader {...form} />;
};
