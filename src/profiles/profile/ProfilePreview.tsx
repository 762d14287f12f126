import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { AlertDialog } from '@/ui/dialogs/AlertDialog';
import { Loaded } from '@/ui/loading/Loaded';
import { appTheme } from '@/ui/theme/appTheme';
import { ProfileList } from '../activity/ProfileList';
import { BackHeader } from '../BackHeader';
import { type ShownProfile, useProfile } from './useProfile';

const { baseStyle, colors } = appTheme;

/** The own profile as others see it; whatever would lead on raises an alert. */
export const ProfilePreview = ({ view, load, activity }: ShownProfile) => {
  const [showPreviewAlert, setShowPreviewAlert] = useState(false);
  return (
    <View style={baseStyle.pageContainer}>
      <BackHeader text={getMessage('profilePreview.preview')} backgroundStyle={styles.header} />
      {view.userAccount ? (
        <ProfileList view={view} activity={activity} showPreviewAlert={() => setShowPreviewAlert(true)} />
      ) : (
        <Loaded load={load} />
      )}
      <AlertDialog
        visible={showPreviewAlert}
        title={getMessage('profilePreview.alertTitle')}
        description={getMessage('profilePreview.alertDesc')}
        okButtonText={getMessage('profilePreview.alertClose')}
        onOkPress={() => setShowPreviewAlert(false)}
      />
    </View>
  );
};

export const ProfilePreviewContainer = ({ userId }: { userId?: string; isOnlineMember?: boolean }) => (
  <ProfilePreview {...useProfile(userId, true)} />
);

const styles = StyleSheet.create({ header: { backgroundColor: colors.primaryDark } });
