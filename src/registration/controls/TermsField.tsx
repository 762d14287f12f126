import { extendMembershipFields } from '@/forms/tables/formFieldNames';
import { getMessage } from '@/messages/catalogue';
import { testIds } from '@/ui/testIds';
import { ConsentField } from './ConsentField';
import type { DetailsTexts } from './Greeting';
import { LegalLink } from './LegalLink';

const { TERMS_AND_CONDITIONS } = extendMembershipFields;

export const TermsField = ({ texts, ending = '' }: { texts: DetailsTexts; ending?: string }) => {
  const words = (['read', 'privacy', 'and', 'terms'] as const).map((part) => getMessage(`${texts}.${part}`));
  return (
    <ConsentField
      name={TERMS_AND_CONDITIONS}
      tickedValue={TERMS_AND_CONDITIONS}
      label={words.join('') + ending}
      testID={testIds.AGREE_TO_TERMS_CHECKBOX}
    >
      {getMessage(`${texts}.read`)}
      <LegalLink page="privacy" text={`${texts}.privacy`} />
      {getMessage(`${texts}.and`)}
      <LegalLink page="terms" text={`${texts}.terms`} />
      {ending}
    </ConsentField>
  );
};
