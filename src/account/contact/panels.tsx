import { Image, StyleSheet } from 'react-native';
import type { Prechat } from '@/platform/liveChat';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { Emphasis, Heading, Paragraph, SubHeading } from '../pageTexts';
import { Separator } from '../Separator';
import { ChatWithUs } from './ChatWithUs';
import { EmailUsPanel, type EmailUsPanelProps } from './EmailUsPanel';
import { chatHours, OpeningHours, officeHours, supportLineHours } from './OpeningHours';
import { PhoneNumber } from './PhoneNumber';

type MemberPanelProps = EmailUsPanelProps & { liveChatContactInfo: Prechat };

/** How the page begins for all but online members. */
const GroupServices = () => (
  <>
    <Heading id="contactUsForm.categories.groupCustomerServices" />
    <Paragraph>
      <PhoneNumber id="contactUsForm.groupEnquiriesNumber" />
    </Paragraph>
    <OpeningHours options={officeHours} />
    <Separator />
    <Heading id="contactUsForm.digitalSupport" />
    <Paragraph>
      <Emphasis id="contactUsForm.groupMemberView.digitalSupport.groupDescription" />
    </Paragraph>
  </>
);

const CallUs = () => (
  <>
    <Heading id="contactUsForm.callUs.header" />
    <Paragraph id="contactUsForm.callUs.description">
      <PhoneNumber id="contactUsForm.onlineSupportNumber" />
      <Paragraph id="contactUsForm.callUs.description2" />
    </Paragraph>
    <OpeningHours options={supportLineHours} />
  </>
);

const MemberSupport = ({ liveChatContactInfo, ...form }: MemberPanelProps) => (
  <>
    <ChatWithUs liveChatContactInfo={liveChatContactInfo} />
    <Separator />
    <CallUs />
    <Separator />
    <EmailUsPanel {...form} />
  </>
);

export const LoggedGroup = (props: MemberPanelProps) => (
  <>
    <GroupServices />
    <MemberSupport {...props} />
  </>
);

export const LoggedOnline = (props: MemberPanelProps) => (
  <>
    <Paragraph id="contactUsForm.hearFromYou" />
    <MemberSupport {...props} />
  </>
);

/** A visitor's chat button is on the sign-in screen. */
export const LoggedOut = (form: EmailUsPanelProps) => (
  <>
    <GroupServices />
    <SubHeading id="contactUsForm.chatWithUs.header2" />
    <OpeningHours options={chatHours} />
    <Separator />
    <CallUs />
    <Separator />
    <Heading id="contactUsForm.headOffice" />
    <Paragraph>
      <Emphasis id="contactUsForm.writeUs" />
      <Paragraph id="contactUsForm.headOfficeAddress" />
    </Paragraph>
    <Paragraph>
      <Emphasis id="contactUsForm.call" />
      <PhoneNumber id="contactUsForm.UKoffice" />
    </Paragraph>
    <OpeningHours options={officeHours} />
    <Separator />
    <EmailUsPanel {...form} />
    <Separator />
    <Image source={appTheme.images.ipso} resizeMode="contain" style={styles.mark} aria-hidden />
    <Paragraph id="contactUsForm.ipsoText" />
  </>
);

const styles = StyleSheet.create({ mark: { width: 150, height: size(13) } });
