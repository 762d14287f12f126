import { userAccountSelector } from '@/auth/account/accountSelectors';
import { accountStandingSelector } from '@/auth/account/accountStateProvider';
import { enhancedFormBinder } from '@/forms/state/enhancedFormBinder';
import { formNames } from '@/forms/tables/formNames';
import { useAppSelector } from '@/store/hooks';
import { ContactUs, type ContactUsProps } from './ContactUs';
import { ContactReferenceCodes, sendContact } from './contactActions';
import { type ContactValues, contactRules } from './contactForm';

const BoundContactUs = enhancedFormBinder<ContactValues, ContactUsProps>(
  {
    form: formNames.CONTACT_FORM,
    onSubmit: (values, dispatch, { isLoggedIn, memberKind }) => {
      const {
        name = '',
        email = '',
        message = '',
        reasonForContact = '',
        postcode = '',
        telephone = '',
      } = values;
      return dispatch(
        sendContact({
          name,
          email,
          message,
          contactReasonId: reasonForContact,
          postcode,
          telephone,
          reference: ContactReferenceCodes[memberKind],
          ...(isLoggedIn && { profileId: values.profileId }),
        }),
      );
    },
  },
  contactRules,
)(ContactUs);

export const ContactUsContainer = ({ isModal = false }: { isModal?: boolean }) => {
  const account = useAppSelector(userAccountSelector);
  const { memberTypeString } = useAppSelector(accountStandingSelector);
  const { firstName, lastName, email, zip, phoneNumber, id } = account ?? {};
  const initialValues: ContactValues = {
    name: [firstName, lastName].filter(Boolean).join(' '),
    email: email ?? '',
    postcode: zip ?? '',
    telephone: phoneNumber ?? '',
    profileId: id,
    message: '',
    reference: '',
  };
  return (
    <BoundContactUs
      isModal={isModal}
      isLoggedIn={account !== null}
      memberKind={memberTypeString}
      liveChatContactInfo={{ firstName, lastName, email }}
      initialValues={initialValues}
    />
  );
};
