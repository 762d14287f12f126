import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { CommunityGroup } from '@/common/tiles/posts/records';
import { getMessage } from '@/messages/catalogue';
import { EditMenu } from '@/ui/dialogs/EditMenu';
import { MenuItem } from '@/ui/dialogs/MenuItem';
import { TransparentModal } from '@/ui/dialogs/TransparentModal';
import { PageHeaderButtonType } from '@/ui/header/pageHeaderTypes';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { BackHeader } from '../BackHeader';
import { PageWithMenu } from '../PageWithMenu';

const { baseStyle } = appTheme;

type Props = { group?: CommunityGroup; onLeave: () => void; children: ReactNode };

/** The page around a group's posts, with the menu of those who have joined. */
export const CommunityGroupDetail = ({ group, onLeave, children }: Props) => {
  const [open, setOpen] = useState<'menu' | 'information'>();
  const close = () => setOpen(undefined);
  const isMenuOpen = open === 'menu';
  const menu = (
    <EditMenu
      showing={isMenuOpen}
      onClose={close}
      titleLocale="editMenu.topBar.groups"
      accessibilityElementsHidden={!isMenuOpen}
      menuItems={
        <>
          <MenuItem label="groupInfo" onPress={() => setOpen('information')} />
          <MenuItem
            label="leaveGroup"
            testID={testIds.COMMUNITY_GROUP_LEAVE}
            onPress={() => {
              close();
              onLeave();
            }}
          />
        </>
      }
    />
  );

  return (
    <PageWithMenu isMenuOpen={isMenuOpen} menu={menu}>
      <BackHeader
        text={getMessage('communityGroup.header')}
        rightButtonType={group?.hasJoined ? PageHeaderButtonType.OPTIONS : PageHeaderButtonType.NONE}
        onRightButtonPress={() => setOpen(isMenuOpen ? undefined : 'menu')}
      />
      {children}
      <TransparentModal visible={open === 'information'} enableWhiteBackground onClose={close}>
        <View style={styles.information}>
          <Text accessibilityRole="header" style={baseStyle.strong}>
            {group?.name}
          </Text>
          <Text style={baseStyle.primaryOriginal}>{group?.description}</Text>
        </View>
      </TransparentModal>
    </PageWithMenu>
  );
};

const styles = StyleSheet.create({
  information: { gap: size(3), padding: size(6), paddingTop: size(10) },
});
