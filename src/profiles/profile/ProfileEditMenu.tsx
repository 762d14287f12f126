import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { EditMenu } from '@/ui/dialogs/EditMenu';
import { MenuItem } from '@/ui/dialogs/MenuItem';
import { iconNames } from '@/ui/icons/iconNames';
import { testIds } from '@/ui/testIds';
import type { ProfileView } from './profileView';

type Props = { view: ProfileView; showing: boolean; closeMenu: () => void };

export const ProfileEditMenu = ({ view: { userProfile, hasWeighIns }, showing, closeMenu }: Props) => {
  const { goToPage, showModal } = useLocaleAndNavigation();
  // The weight screens close the menu themselves, once they have saved.
  const weights = {
    passProps: { currentJourney: userProfile?.currentJourney, editable: !hasWeighIns, closeMenu },
  };
  return (
    <EditMenu
      showing={showing}
      onClose={closeMenu}
      titleLocale="editMenu.topBar.title"
      accessibilityElementsHidden={!showing}
      menuItems={
        <>
          <MenuItem
            label="profileInfo"
            icon={iconNames.PERSON}
            testID={testIds.EDIT_USERNAME_BIO_BUTTON}
            onPress={() => {
              goToPage(screenIds.EDIT_USER_PROFILE, {}, false);
              closeMenu();
            }}
          />
          {/* Both belong to a journey. */}
          {userProfile?.currentJourney && (
            <>
              <MenuItem
                label="targetWeight"
                icon={iconNames.WEIGH_IN}
                onPress={() => showModal(screenIds.AMEND_TARGET_WEIGHT, weights)}
              />
              <MenuItem
                label="startWeight"
                icon={hasWeighIns ? iconNames.INFORMATION : iconNames.WEIGH_IN_START}
                onPress={() => showModal(screenIds.AMEND_START_WEIGHT, weights)}
              />
            </>
          )}
          <MenuItem
            label="privacy"
            icon={iconNames.CLOSED_PADLOCK}
            onPress={() => {
              goToPage(screenIds.SETTINGS);
              closeMenu();
            }}
          />
        </>
      }
    />
  );
};
