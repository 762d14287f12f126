import { useModalDimensions } from '@/ui/dialogs/modalDimensions';
import { getNextAwardCardIndex } from '../goals/pastAwards';
import type { GoalsById } from '../goals/records';
import { awardCriteriaCopy } from './awardCriteriaCopy';
import { MovessaCardItemContainer } from './MovessaCardItemContainer';
import { MovessaCarousel } from './MovessaCarousel';

type MovessaCardsProps = { movessaAwards: GoalsById | undefined; closeMovessaModal: () => void };

/** The awards to choose from, opened at the member's next one. */
export const MovessaCards = (props: MovessaCardsProps) => {
  const { CARD_WIDTH } = useModalDimensions();
  return (
    <MovessaCarousel
      data={awardCriteriaCopy}
      itemWidth={CARD_WIDTH}
      initialIndex={getNextAwardCardIndex(props.movessaAwards)}
      renderItem={(item, index) => <MovessaCardItemContainer {...props} item={item} index={index} />}
    />
  );
};
