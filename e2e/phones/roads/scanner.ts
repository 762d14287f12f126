/*
 * Feeds barcode readings to the camera screen and follows what comes of them: a choice between two
 * known packets, or photos sent in for an unknown one. Both roads start with scan, which opens the
 * food search and raises the readings there. The second road then checks the upload requests in
 * the order the club received them.
 */
import assert from 'node:assert/strict';
import type { Phone } from '../driver';
import type { Roads } from '../road';
import { openFoodSearch } from './food';

/** A search takes eleven readings; the camera sees the codes in turn. */
async function scan(phone: Phone, ...codes: string[]) {
  await openFoodSearch(phone);
  await phone.press('Barcode scanner');
  for (let read = 0; read < 11; read += 1) {
    // The remainder takes turns: with two codes, the first is read six times and the second five;
    // with one code, the index stays 0.
    await phone.raise('onBarcodeScanned', { type: 'ean13', data: codes[read % codes.length] });
  }
}

export default {
  'of two packets in view, one is chosen and planned': async (phone) => {
    await scan(phone, '5012345678900', '2900000024434');
    await phone.see('We’ve found more than one match');
    await phone.press('Crispa bar');
    await phone.press('AddToPlannerButton');
    await phone.see('has been added to your plan');
    await phone.see('FoodSearchField');
  },

  'an unknown product’s photos go to the club': async (phone, club) => {
    await scan(phone, '4000000000006');
    await phone.press('Send us a photo');
    for (const slot of ['Front of pack', 'Nutritional information']) {
      await phone.press(`${slot}, Required`);
      await phone.press('Take a photo');
      await phone.see(`remove ${slot} image button`);
    }
    await phone.press('Send photos');
    await phone.see('Thank you! Your photos are on their way to us');
    await phone.see('FoodSearchField');
    // Keeps the last part of each path, so the upload's id or folder doesn't matter.
    const sent = (await club.requests('/packageupload')).map(({ path }) => path.split('/').at(-1));
    // One image for each of the two slots, between a single start and a single complete.
    assert.deepEqual(sent, ['start', 'image', 'image', 'complete']);
  },
} satisfies Roads;
