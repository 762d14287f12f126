import { NotHereYet, type NotHereYetProps } from '@/ui/loading/NotHereYet';
import { LogOutButton } from './LogOutButton';

export const MorePlaceholder = (props: NotHereYetProps) => (
  <NotHereYet {...props}>
    <LogOutButton />
  </NotHereYet>
);
