import { leaveCommunityGroup } from '@/community/api/groupActions';
import { getEntity } from '@/store/entities/entitiesReducer';
import { entityTypes } from '@/store/entities/entityTypes';
import { useAppSelector } from '@/store/hooks';
import { useWrite } from '@/ui/loading/useWrite';
import { WriteFailure } from '../WriteFailure';
import { CommunityGroupDetail } from './CommunityGroupDetail';
import { GroupContentContainer } from './GroupContentContainer';

/** Whoever opens the page holds the group's record. */
export const CommunityGroupDetailContainer = ({ id }: { id: number }) => {
  const group = useAppSelector(({ entities }) => getEntity(entities, entityTypes.COMMUNITY_GROUP, id));
  const leave = useWrite(() => leaveCommunityGroup(id), { reportAs: 'Unable to leave the community group' });
  return (
    <CommunityGroupDetail group={group} onLeave={leave.run}>
      {group ? (
        <GroupContentContainer key={String(group.hasJoined)} group={group} />
      ) : (
        <WriteFailure id="general.forms.generalErrorMessage" />
      )}
    </CommunityGroupDetail>
  );
};
