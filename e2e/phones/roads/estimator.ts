import assert from 'node:assert/strict';
import type { Phone } from '../driver';
import type { Roads } from '../road';
import { searchFood } from './food';

async function estimate(phone: Phone) {
  await phone.press('ZetsEstimateZerofoodAllowance');
  await phone.press('ZetsEstimateNoZerofood');
  await phone.back();
  for (const field of ['Energy', 'Fat', 'Carbohydrates', 'Sugar', 'Protein', 'PortionSize']) {
    await phone.type(`ZetsEstimate${field}`, '10');
  }
  await phone.press('ZetsEstimate_BUTTON');
}

export default {
  'a product is estimated and kept; going back closes the estimator and forgets it': async (phone) => {
    await searchFood(phone, 'qqqqzz');
    await phone.press('ZetsEstimateCta');
    await estimate(phone);
    await phone.press(/^Start again/i);
    await phone.seeNo('Add to my foods');
    await estimate(phone);
    await phone.press('Add to my foods');
    await phone.see('Added to my foods');

    await phone.back();
    await phone.press('ZetsEstimateCta');
    assert.equal(await phone.see('ZetsEstimateEnergy'), '');
  },

  'a form that was left half filled opens empty': async (phone) => {
    await searchFood(phone, 'qqqqzz');
    await phone.press('ZetsEstimateCta');
    await phone.type('ZetsEstimateEnergy', '250');
    // A modal can't be swiped away.
    await (phone.platform === 'ios' ? phone.press('Close') : phone.back());
    await phone.press('ZetsEstimateCta');
    assert.equal(await phone.see('ZetsEstimateEnergy'), '');
  },

  'the label’s units are chosen and sent, and its help is read': async (phone, club) => {
    await searchFood(phone, 'qqqqzz');
    await phone.press('ZetsEstimateCta');
    for (const [row, unit] of [
      ['PackageInfoPer100', /100 ?ml/],
      ['PackageInfoKcal', /^kj$/i],
    ] as const) {
      await phone.press(row);
      await phone.press(unit);
      await phone.back();
      await phone.see([row, unit]);
    }
    await phone.press('Nutrition information');
    await phone.seeNo('ZetsEstimateEnergy');
    await phone.back();
    await phone.press('ZetsEstimateZerofoodAllowance');
    await phone.press('These products don’t have a Zerofood allowance:');
    await phone.seeNo('ZetsEstimateNoZerofood');
    await phone.back();
    await phone.back();
    await estimate(phone);
    const sent = JSON.stringify(await club.requests('/ZetsEstimator/Estimate'));
    for (const unit of ['Per100ml', 'Kj']) assert.ok(sent.includes(unit), unit);
  },
} satisfies Roads;
