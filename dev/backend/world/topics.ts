import { idOf } from './ids';
import { getPicture, type Scene } from './pictures';

type Row = [tag: string, name: string, subTags: string, scene: Scene];

const rows: Row[] = [
  ['eatDrink', 'Food & Drinks', 'breakfast,coffee,dinner,drinks,kosher,groceries', 'meal'],
  ['family', 'Family & Kids', 'babysitters,dayCares,education,activities,pregnancy', 'children'],
  ['health', 'Health', 'familyDoctors,dentists,pedetricians,psychologists,vets', 'health'],
  ['legal', 'Legal', 'lawyers,accountants,insurance,banking,tax,visa', 'law'],
  ['lifestyle', 'Lifestyle', 'fitness,beauty,nightlife,shopping,classes', 'art'],
  ['travel', 'Travel', 'dayTrips,weekends,inTheCity,withKids,hotels', 'travel'],
  ['essentials', 'Essentials', 'newInTown,homeServices,digitalServices,students', 'tools'],
];

/** What communities sort their content by. */
export const topics = rows.map(([tag, name, subTags, scene]) => ({
  id: idOf('topic', tag),
  name,
  tags: [tag],
  subTags: subTags.split(','),
  media: getPicture(scene),
}));
