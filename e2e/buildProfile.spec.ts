/*
 * Takes new members through the profile wizard, by the group and the online route, up to the
 * greeting on the home screen. The wizard saves unfinished answers to the services as it goes and
 * sends the whole profile at the end; the tests slow down or refuse those requests and then read
 * the services' log to see what was sent and when. The helper that answers a step waits for the
 * step to change, so the steps are written out by hand where the wizard is meant to stay put.
 */
import { getMessage } from '@/messages/catalogue';
import { answer, buildProfile, pickWeight } from './buildProfile';
import { type Club, expect, pressAgain, startAs, test, untilPressable } from './club';
import { elsewhere } from './weighIn';

const failure = getMessage('general.forms.generalErrorMessage');

// At the top of the file, this triples the time limit for the tests below.
test.slow();

const sentProfiles = async (club: Club) =>
  (await club.requests('/v4/profiles/')).filter(({ method }) => method === 'POST');

test('a new group member builds a profile, which is sent once, after the slow saves before it', async ({
  page,
  club,
}) => {
  await startAs(page, club, 'newGroup');
  await page.getByTestId('ContinueToBuildProfileButton').click();
  const next = page.getByTestId('buildProfileNextButton');
  // Next is pressed without a choice to bring up the message. The answer helper can't be used,
  // because it waits for the next step.
  await next.click();
  await expect(page.getByText('Please choose one of the options above.')).toBeVisible();
  await untilPressable(page);
  await answer(page, 'PreviousMemberOptions1');
  await expect(page.getByText('Niall, tell us more about your group')).toBeVisible();
  await answer(page, 'GroupDetailsToday', 'GroupDayOptions3');
  await answer(page, 'DietOptions0');
  await answer(page, 'CookingAbilityOptions0');
  await expect(next).toHaveText('I have none of the above');
  await answer(page);
  await answer(page, 'ActivityOptions2');

  await club.fail({ method: 'HEAD', path: '/accounts', delayMs: 500 });
  await page.getByTestId('UsernameTextInput').fill('niall.c');
  // The press is split in two so that the focus can be checked while the mouse is down. The name
  // field must keep it until the button is released.
  await next.hover();
  await page.mouse.down();
  // Once it is left, the verdict on the name moves the button away from the mouse.
  await expect(page.getByTestId('UsernameTextInput')).toBeFocused();
  await page.mouse.up();
  await page.getByTestId('MotivationOptions8').click();
  await page.getByTestId('MotivationOtherText').fill('My wedding');
  await expect(page.getByText('10 / 100')).toBeVisible();
  // Holds the saves back by a second, which makes it measurable below whether the finished profile
  // waited for the last one.
  await club.fail({ method: 'PUT', path: '/incompleteprofiles', delayMs: 1000 });
  await answer(page);
  await pickWeight(page, 16);
  await answer(page);
  await pickWeight(page, 12);
  const finish = page.getByTestId('BuildProfileFinishButton');
  await finish.click();
  // A disabled button takes no second press while the profile is waiting to be sent.
  await expect(finish).toBeDisabled();
  await expect(page.getByTestId('Greeting')).toHaveText('Hi Niall');

  const sent = await sentProfiles(club);
  expect(sent).toMatchObject([
    {
      body: {
        medical: null,
        consultantLedGroupProfile: { dayOfGroup: '4' },
        enhancedProfile: { cookingAbility: 0, joiningMotivation: 8, joiningMotivationOther: 'My wedding' },
      },
    },
  ]);
  const lastSave = (await club.requests('/incompleteprofiles')).at(-1);
  // With the save held for 1000 ms, a profile that didn't wait would follow it much sooner. The
  // limit of 900 leaves some room for how the two times are logged.
  expect(Date.parse(String(sent[0]?.time)) - Date.parse(String(lastSave?.time))).toBeGreaterThan(900);
  const ask = await elsewhere(club, 'newGroup');
  // Read back from the service, which holds weights in kilograms: 16 stone at 6.35029 kg is
  // 101.6047, and 12 stone is 76.2035. The fourth day option, numbered 3 from zero, is stored as
  // day 4.
  expect(await ask('GET', '/community/v4/profiles/10004')).toMatchObject({
    userName: 'niall.c',
    diet: 0b1100111,
    weighInDay: 4,
    currentJourney: { startWeight: expect.closeTo(101.6047, 3), targetWeight: expect.closeTo(76.2035, 3) },
  });
});

test('an online member resumes where they left, and is told of every refusal', async ({ page, club }) => {
  await startAs(page, club, 'half.built@example.org');
  await expect(page.getByText('Your health')).toBeVisible();
  await answer(page);
  // The save has to be through before the reload, or there might be nothing to resume from.
  await expect.poll(async () => (await club.requests('/incompleteprofiles')).at(-1)?.status).toBe(204);
  await club.fail({ method: 'GET', path: '/incompleteprofiles', status: 500, times: 1 });
  await page.reload();
  await page.getByRole('button', { name: 'Try again' }).click();
  await answer(page, 'ActivityOptions0');

  const next = page.getByTestId('buildProfileNextButton');
  await page.getByTestId('UsernameTextInput').fill('GraceWalksOn');
  await page.getByTestId('UsernameTextInput').blur();
  await expect(page.getByText("Drat! That's a good one, but it's already taken.")).toBeVisible();
  // A taken name must stop the step, so Next is clicked directly and the message is awaited.
  await next.click();
  await expect(page.getByText('Please choose an available username.')).toBeVisible();
  await page.getByTestId('SuggestedUsernameOptions0').click();
  await expect(page.getByText('Yay! this username is available.')).toBeVisible();
  const picture = page.getByLabel('Profile photo');
  await picture.click();
  // The wait for the file chooser starts before the click that opens it, so that the event isn't
  // missed.
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Pictures').click();
  await (await chooser).setFiles('services/media/pictures/member-fay.webp');
  await expect(page.getByLabel('Current profile image').locator('img')).toBeAttached();
  await page.getByRole('button', { name: 'Save', exact: true }).click();
  await expect(picture.locator('img')).toBeAttached();
  // One refusal: the first press below shows the error and stays on the step, and the second gets
  // through.
  await club.fail({ method: 'PUT', path: '/username', status: 500, times: 1 });
  await pressAgain(page, next);
  await expect(page.getByText(failure)).toBeVisible();
  await pressAgain(page, next);
  await answer(page, 'MotivationOptions5');

  const finish = page.getByTestId('BuildProfileFinishButton');
  await finish.click();
  await expect(page.getByText('Please select a target weight')).toBeVisible();
  await page.getByText('Need some help setting a target?').click();
  await page.getByLabel('Enlarge the chart').click();
  await page.getByLabel('Shrink the chart').click();
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  // Finishing without a target weight must not have sent a profile.
  expect(await sentProfiles(club)).toEqual([]);

  await pickWeight(page, 11);
  await untilPressable(page);
  // Two failures in a row. The first press on the finish button loses the profile request; the
  // second gets it through but fails on the new token, and "Try again" then completes the sign-in.
  await club.fail(
    { method: 'POST', path: '/v4/profiles/', status: 500, times: 1 },
    { method: 'POST', path: '/connect/token', status: 500, times: 1 },
  );
  await finish.click();
  await expect(page.getByText(failure)).toBeVisible();
  await pressAgain(page, finish);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByTestId('Greeting')).toHaveText('Hi Tessa');
});

test('the wizard, closed and opened again, still has its answers', async ({ page, club }) => {
  await startAs(page, club, 'newOnline');
  await page.getByTestId('ContinueToBuildProfileButton').click();
  await answer(page, 'PreviousMemberOptions2');
  // The first step back shows the stored choice still checked, and the second closes the wizard.
  // Opened again, it goes on at the food preferences, past the question already answered.
  await page.getByTestId('PageHeaderBackButton').click();
  await expect(page.getByTestId('PreviousMemberOptions2')).toBeChecked();
  await page.getByTestId('PageHeaderBackButton').click();
  await expect(page.getByTestId('PreviousMemberOptions2')).toHaveCount(0);
  await pressAgain(page, page.getByTestId('ContinueToBuildProfileButton'));
  await expect(page.getByText('Your food preferences')).toBeVisible();
});

// No fault is set and no target is given, so the helper's default of 11 is picked.
test('an online member goes straight through', async ({ page, club }) => {
  await startAs(page, club, 'newOnline');
  await buildProfile(page, 'online');
  await expect(page.getByTestId('Greeting')).toHaveText('Hi Nadia');
});
