import { userIdSelector } from '@/auth/account/accountSelectors';
import { useAppSelector } from '@/store/hooks';
import { FollowTile, type FollowTileProps } from './FollowTile';

export const FollowTileContainer = (tile: Omit<FollowTileProps, 'myUserId'>) => (
  <FollowTile {...tile} myUserId={useAppSelector((state) => userIdSelector<string>(state))} />
);
