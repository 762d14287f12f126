import type { ReactNode } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TextArea } from '@/forms/fields/TextArea';
import type { SchemaForm } from '@/forms/stepper/useSchemaForm';
import type { PlainMessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { AlertDialog } from '@/ui/dialogs/AlertDialog';
import { PageHeaderContainer } from '@/ui/header/PageHeaderContainer';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { KeyboardWrapper } from '@/ui/inputs/KeyboardWrapper';
import { LoadingOverlay } from '@/ui/loading/LoadingOverlay';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { PhotoSlot } from './PhotoSlot';
import { type PackagePhoto, type PackageUploadValues, photoSlots } from './packagePhotos';
import { usePhotoPicker } from './usePhotoPicker';

const { baseStyle, colors, metrics } = appTheme;

const COMMENT_LIMIT = 70;

const tips: PlainMessageKey[] = [
  'packageUploader.point1',
  'packageUploader.point2',
  'packageUploader.point3',
];

const Section = ({ title, children }: { title: PlainMessageKey; children: ReactNode }) => (
  <>
    <View style={styles.band}>
      <LocaleText id={title} accessibilityRole="header" style={styles.bandText} />
    </View>
    <View style={styles.section}>{children}</View>
  </>
);

type PackageUploaderProps = Pick<
  SchemaForm<PackageUploadValues>,
  'values' | 'setFieldValue' | 'handleSubmit' | 'isSubmitting'
>;

const FirstSection = () => {
  const { fontScale } = useWindowDimensions();
  return (
    <Section title="packageUploader.sectionOneTitle">
      <LocaleText id="packageUploader.sectionSubTitle" style={baseStyle.body} />
      {tips.map((tip) => (
        <View key={tip} style={styles.tip}>
          <Icon
            name={iconNames.BULLET}
            size={metrics.iconSize / 3}
            color={colors.brandRed}
            style={[styles.bullet, { height: size(6) * fontScale }]}
          />
          <LocaleText id={tip} style={styles.tipText} />
        </View>
      ))}
    </Section>
  );
};

const SecondSection = ({
  values,
  setFieldValue,
  pickPhoto,
}: PackageUploaderProps & { pickPhoto: () => Promise<PackagePhoto | undefined> }) => (
  <Section title="packageUploader.sectionTwoTitle">
    <View style={styles.slots}>
      {photoSlots.map(({ field, ...slot }) => (
        <PhotoSlot
          key={field}
          {...slot}
          photo={values[field]}
          onAdd={async () => {
            const photo = await pickPhoto();
            if (photo) setFieldValue(field, photo);
          }}
          onRemove={() => setFieldValue(field, undefined)}
        />
      ))}
    </View>
    <LocaleText id="packageUploader.sectionTwoDescription" style={styles.note} />
  </Section>
);

const ThirdSection = ({ values, setFieldValue, handleSubmit, isSubmitting }: PackageUploaderProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const { bottom } = useSafeAreaInsets();
  const isComplete = photoSlots.every(({ field, isRequired }) => !isRequired || values[field]);
  return (
    <Section title="packageUploader.sectionThreeTitle">
      <Text style={baseStyle.body}>
        {getMessage('packageUploader.question')}
        <Text style={styles.optional}>{getMessage('packageUploader.optional')}</Text>
      </Text>
      <TextArea
        input={{ value: values.comment, onChange: (comment) => setFieldValue('comment', comment) }}
        multiline
        charLimit={COMMENT_LIMIT}
        placeholder={getMessage('packageUploader.placeholder')}
        accessibilityLabel={getMessage('packageUploader.commentsPlaceholder')}
        accessibilityHint={getMessage('packageUploader.accessibility.commentHint')}
        style={styles.comment}
      />
      <TextButton
        type="primary"
        text={getMessage('packageUploader.upload')}
        onPress={handleSubmit}
        disabled={!isComplete || isSubmitting}
        useReachable
        style={{ marginBottom: bottom }}
      />
    </Section>
  );
};

/** Photos of a package, for a food that the search doesn't know yet. */
export const PackageUploader = (form: PackageUploaderProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const { pickPhoto, refusal, closeRefusal } = usePhotoPicker();

  return (
    <View style={baseStyle.pageContainer}>
      <PageHeaderContainer
        type={PageHeaderType.SUB_PAGE}
        text={getMessage('packageUploader.pageTitle')}
        leftButtonType={PageHeaderButtonType.CROSS}
        accessibilityHint={getMessage('packageUploader.accessibility.backBtnHint')}
      />
      <View style={styles.body}>
        <KeyboardWrapper>
          <FirstSection />
          <SecondSection {...form} pickPhoto={pickPhoto} />
          <ThirdSection {...form} />
        </KeyboardWrapper>
        <LoadingOverlay visible={form.isSubmitting} />
      </View>
      <AlertDialog
        visible={refusal !== undefined}
        title={getMessage('packageUploader.alertTitle')}
        description={refusal && getMessage(refusal)}
        okButtonText={getMessage('packageUploader.alertButton')}
        onOkPress={closeRefusal}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  body: { flex: 1 },
  band: {
    paddingHorizontal: size(4),
    paddingVertical: size(3),
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
    backgroundColor: colors.warmTone,
  },
  bandText: { ...baseStyle.formalStrongSmall, color: colors.brandRed },
  section: { gap: size(3), paddingHorizontal: size(4), paddingTop: size(4), paddingBottom: size(6) },
  tip: { flexDirection: 'row', gap: size(3), paddingLeft: size(2) },
  // In the middle of the first line.
  bullet: { justifyContent: 'center' },
  tipText: { ...baseStyle.body, flex: 1 },
  slots: { flexDirection: 'row', flexWrap: 'wrap', rowGap: size(5), paddingVertical: size(2) },
  note: { ...baseStyle.primaryFootnoteLight },
  optional: { color: colors.darkTone56 },
  comment: { height: size(25), marginTop: 0 },
});
