import type { Store } from '../../state';
import { profileOf } from '../profiles/lookUp';

/** For any service that finds an award earned. One that the member holds already isn't given twice. */
export function grantAward(store: Store, memberId: string, awardTypeId: number) {
  const { awards } = profileOf(store, memberId);
  if (awards.some(({ type }) => type.id === awardTypeId)) return;
  awards.push({
    id: `${memberId}-${awardTypeId}`,
    type: { id: awardTypeId },
    createdDateUTC: store.now().toISOString(),
  });
  store.happenings.emit('awarded', { memberId, awardTypeId });
}
