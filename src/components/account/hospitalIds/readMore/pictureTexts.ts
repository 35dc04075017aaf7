/** What the pictures say, for those who cannot see them. */
export const pictureTexts = [
  'What is a UHID? It is your record number at the hospital. Every profile on your mobile number has one of its own. If you were registered more than once, linking tells the hospital that these records are all yours.',
  'How to link. 1. Choose the primary UHID: tap LINK UHID, then the profile whose number you want to keep as the first. 2. Select your other profiles: tap SELECT, then every profile that is also yours. Leave out the rest of the family. 3. Link them: tap LINK and answer the question with YES. Only link what belongs to one person: records of linked UHIDs count as one person’s. A wrong link could mislead your doctor.',
  'How linked profiles look. The primary one is orange and stands first. The linked ones hang below it. Tap the icon under the primary photo to show or hide them.',
  'How to delink. You can separate the numbers again at any time. 1. Open your family members: tap DELINK at the bottom of the page. 2. Select what to separate: tap SELECT, then the linked profiles that should stand on their own. 3. Confirm: tap DELINK and answer the question with YES. You can always link them back later.',
];
