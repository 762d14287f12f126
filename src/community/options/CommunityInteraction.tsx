import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { useTabBarCover } from '@/navigation/tabBarCover';
import { isiOS } from '@/platform/system/platformFlags';
import { TextButton } from '@/ui/buttons/TextButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { AlertDialog } from '@/ui/dialogs/AlertDialog';
import { MenuItem } from '@/ui/dialogs/MenuItem';
import { iconNames } from '@/ui/icons/iconNames';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors } = appTheme;

type CommunityInteractionProps = {
  /** The word for the item in the rows. */
  buttonCopy: string;
  isAuthor: boolean;
  isConnected: boolean;
  isReported?: boolean;
  onClose: () => void;
  onEdit: () => void;
  onDelete: () => void;
  onBlock: () => void;
  onReport: () => void;
};

/** What can be done with a post, comment, reply or member. Roles never matter here, only who wrote it. */
export const CommunityInteraction = ({
  buttonCopy,
  isAuthor,
  isConnected,
  isReported,
  ...on
}: CommunityInteractionProps) => {
  const [confirmVisible, setConfirmVisible] = useState(false);
  const [isConfirmed, setIsConfirmed] = useState(false);
  const paddingBottom = useTabBarCover();
  return (
    <>
      <View aria-hidden={confirmVisible || undefined} style={[styles.sheet, { paddingBottom }]}>
        <View style={styles.topBar}>
          <TextButton
            text={getMessage('editMenu.topBar.closeButton')}
            onPress={on.onClose}
            hitSlop={0}
            style={styles.close}
            textStyle={styles.closeText}
          />
          <LocaleText
            id="communityInteractions.communityOptions"
            accessibilityRole="header"
            style={styles.title}
          />
        </View>
        {isAuthor ? (
          <>
            <MenuItem icon={iconNames.EDIT} label="edit" onPress={on.onEdit} testID={testIds.EDIT_POST} />
            <MenuItem icon={iconNames.TRASH} label="delete" onPress={() => setConfirmVisible(true)} />
          </>
        ) : (
          <>
            <MenuItem
              icon={iconNames.BLOCK}
              label="block"
              params={buttonCopy}
              disabled={!isConnected}
              onPress={on.onBlock}
              testID={testIds.BLOCK_INTERACTION}
            />
            <MenuItem
              icon={iconNames.FLAG}
              label="report"
              params={buttonCopy}
              disabled={!isConnected || isReported}
              onPress={on.onReport}
              testID={testIds.REPORT_INTERACTION}
            />
          </>
        )}
      </View>
      <AlertDialog
        visible={confirmVisible}
        title={getMessage('communityInteraction.actions.delete')}
        description={getMessage('communityInteraction.confirm.delete')}
        onCancelPress={() => setConfirmVisible(false)}
        onOkPress={() => {
          setConfirmVisible(false);
          if (isiOS) setIsConfirmed(true);
          else on.onDelete();
        }}
        // The sheet and its screen must not go before the question has: iOS would keep the sheet open, unseen.
        onDismiss={() => isiOS && isConfirmed && on.onDelete()}
      />
    </>
  );
};

const styles = StyleSheet.create({
  // Nothing is dimmed behind it, so it needs an edge of its own.
  sheet: { backgroundColor: colors.white, boxShadow: `0 -2px 12px ${colors.midTone24}` },
  topBar: { minHeight: size(13), alignItems: 'center', justifyContent: 'center' },
  title: { ...baseStyle.formal, marginHorizontal: size(20), textAlign: 'center' },
  close: { position: 'absolute', left: 0, zIndex: 1, paddingHorizontal: size(4), paddingVertical: size(3) },
  closeText: { ...baseStyle.formalOriginal, color: colors.brandRed },
});
