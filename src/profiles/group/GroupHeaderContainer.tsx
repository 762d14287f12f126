import { joinCommunityGroup } from '@/community/api/groupActions';
import { useWrite } from '@/ui/loading/useWrite';
import { GroupHeader, type GroupHeaderProps } from './GroupHeader';

export const GroupHeaderContainer = (props: Omit<GroupHeaderProps, 'join'>) => {
  const join = useWrite(() => joinCommunityGroup(props.group.id), {
    reportAs: 'Unable to join community group',
  });
  return <GroupHeader {...props} join={join} />;
};
