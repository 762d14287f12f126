import { TransparentModal } from '@/ui/dialogs/TransparentModal';
import { PlannerNavigationCalendar } from '../calendar/PlannerNavigationCalendar';
import { FoodCategoryContent, type FoodCategoryContentProps } from '../explainer/FoodCategoryContent';
import { PlanSelectionModal } from './PlanSelectionModal';
import { ResetPlanModal } from './ResetPlanModal';

export type Popup =
  | { kind: 'explainer'; content: FoodCategoryContentProps }
  /** The day's type as it was when the other one was offered. */
  | { kind: 'planType'; isPX: boolean }
  | { kind: 'reset' }
  | { kind: 'calendar' };

type DayPopupProps = {
  popup: Popup | undefined;
  onClose: () => void;
  onModalShow: () => void;
  onModalHide: () => void;
  longDate: string;
  isBreastfeeding: boolean;
  selectDay: (date: string) => void;
  onSwitchPlanType: (isPX: boolean) => void;
  onReset: () => void;
};

/** The one card that lies over the day; what asks something is left by its own buttons only. */
export const DayPopup = ({ popup, onClose, onModalShow, onModalHide, ...day }: DayPopupProps) => {
  const closingAfter = (action: () => void) => () => {
    action();
    onClose();
  };
  return (
    <TransparentModal
      visible={popup !== undefined}
      enableWhiteBackground
      onClose={popup?.kind === 'explainer' ? onClose : undefined}
      onModalShow={onModalShow}
      onModalHide={onModalHide}
    >
      {popup?.kind === 'explainer' && <FoodCategoryContent {...popup.content} />}
      {popup?.kind === 'planType' && (
        <PlanSelectionModal
          isPX={popup.isPX}
          isBreastfeeding={day.isBreastfeeding}
          closePXModal={onClose}
          onSwitch={closingAfter(() => day.onSwitchPlanType(!popup.isPX))}
        />
      )}
      {popup?.kind === 'reset' && (
        <ResetPlanModal longDate={day.longDate} onCancel={onClose} onReset={closingAfter(day.onReset)} />
      )}
      {popup?.kind === 'calendar' && (
        <PlannerNavigationCalendar closeCalendar={onClose} selectDay={day.selectDay} />
      )}
    </TransparentModal>
  );
};
