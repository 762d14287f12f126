import { useState } from 'react';
import { getProfile, updateProfile } from '@/auth/profile/profileActions';
import type { CoverPhoto } from '@/common/search/records';
import { getProfileCoverPhotos } from '@/common/search/staticContentActions';
import type { ScreenProps } from '@/navigation/localeAndNavigation';
import { collectionIds } from '@/store/collections/collectionIds';
import { makeCollectionSelector } from '@/store/collections/collectionSelector';
import { entityTypes } from '@/store/entities/entityTypes';
import { useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import { useLoad } from '@/ui/loading/useLoad';
import { useWrite } from '@/ui/loading/useWrite';
import { SavingModal } from '../SavingModal';
import { CoverPhotoPicker } from './CoverPhotoPicker';

const selectCovers = makeCollectionSelector(entityTypes.COVER_PHOTO);
const covers = { collectionId: collectionIds.COVER_PHOTOS };

const initActions = (): AppThunk<Promise<unknown>> => (dispatch) =>
  Promise.all([dispatch(getProfile(true)), dispatch(getProfileCoverPhotos())]);

/** The gallery has stored the photo under its id, where the profile finds it. */
const setCoverPhoto = (photo?: CoverPhoto) =>
  photo ? updateProfile({ coverPhotoId: photo.id }) : Promise.resolve();

export const CoverPhotoPickerContainer = ({
  userCoverPhoto,
  getMessage,
  dismissModal,
}: { userCoverPhoto?: string } & ScreenProps) => {
  const { entities, pagination } = useAppSelector((state) => selectCovers(state, covers));
  const [chosen, setChosen] = useState<CoverPhoto>();
  const load = useLoad(initActions, [], { reportAs: 'Error loading cover photos' });
  const save = useWrite(() => setCoverPhoto(chosen), {
    failure: 'shownByScreen',
    reportAs: 'Error saving the cover photo',
    onDone: () => dismissModal(),
  });

  return (
    <SavingModal
      title={getMessage('editProfile.headerText')}
      saveText={getMessage('coverPhotoPicker.submit')}
      save={save}
    >
      <CoverPhotoPicker
        preview={chosen ? chosen.image?.src : userCoverPhoto}
        coverPhotos={entities.filter((photo) => photo !== null)}
        total={pagination.total ?? 0}
        load={load}
        loadMore={() => load.more(getProfileCoverPhotos)}
        onChoose={setChosen}
      />
    </SavingModal>
  );
};
