/*
 * Connects the video detail screen to the store: a selector reads the video for the given id, and
 * a load keyed on the same id fetches it. What else came with the navigation passes through
 * unchanged.
 */
import { getEntity } from '@/store/entities/entitiesReducer';
import { entityTypes } from '@/store/entities/entityTypes';
import { useAppSelector } from '@/store/hooks';
import { useLoad } from '@/ui/loading/useLoad';
import { getVideoDetail } from '../movessaVideoActions';
import type { VideoTrail } from '../videoMoves';
import { MovessaVideoDetail } from './MovessaVideoDetail';

export type VideoDetailScreenProps = VideoTrail & { id: string | number };

export const MovessaVideoDetailContainer = ({ id, ...trail }: VideoDetailScreenProps) => {
  const video = useAppSelector(({ entities }) => getEntity(entities, entityTypes.MOVESSA_VIDEO, id));
  // The id may arrive as a number, and the action is given a string.
  const load = useLoad(() => getVideoDetail(String(id)), [id]);
  return <MovessaVideoDetail {...trail} video={video} load={load} />;
};
