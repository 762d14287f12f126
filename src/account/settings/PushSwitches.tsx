import { getAccount } from '@/auth/account/accountActions';
import { getMessage, type PlainMessageKey } from '@/messages/catalogue';
import { useAppSelector } from '@/store/hooks';
import { SwitchItem } from '@/ui/controls/SwitchItem';
import { Loaded } from '@/ui/loading/Loaded';
import { useLoad } from '@/ui/loading/useLoad';
import { useWrite } from '@/ui/loading/useWrite';
import {
  isOptedIn,
  mayReceivePush,
  PushOptOutBits,
  pushOptOutSelector,
  updatePushChange,
} from './pushChoices';

/** A switch turns at once, and shows what the account holds again when the answer is there. */
export const PushSwitches = ({ isOnlineMember }: { isOnlineMember: boolean }) => {
  const load = useLoad(() => getAccount(), []);
  const held = useAppSelector(pushOptOutSelector);
  const change = useWrite(updatePushChange, { reportAs: 'Error changing the push choices' });
  const mask = change.pendingWith?.[0] ?? held;

  const handlePushChange = async (bit: number) => {
    if (isOptedIn(mask, bit) || (await mayReceivePush())) change.run(mask ^ bit);
  };
  const switchFor = (bit: number, title: PlainMessageKey) => (
    <SwitchItem
      title={getMessage(title)}
      role="switch"
      accessibilityLabel={getMessage(title)}
      isActive={isOptedIn(mask, bit)}
      disabled={change.isPending}
      onPress={() => void handlePushChange(bit)}
    />
  );
  return (
    <Loaded load={load}>
      {isOnlineMember && switchFor(PushOptOutBits.COMMUNITY, 'settings.push.community')}
      {switchFor(PushOptOutBits.OTHER, 'settings.push.other')}
    </Loaded>
  );
};
