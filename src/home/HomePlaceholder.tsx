import { NotHereYet, type NotHereYetProps } from '@/ui/loading/NotHereYet';
import { PlannerBannerOpener } from './PlannerBannerOpener';

export const HomePlaceholder = (props: NotHereYetProps) => (
  <NotHereYet {...props}>
    <PlannerBannerOpener />
  </NotHereYet>
);
