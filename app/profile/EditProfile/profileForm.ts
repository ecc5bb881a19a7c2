import type { FormField } from '@/components/shared/forms/FormInput';
import { getFlatISODate } from '@/core/dates/calendar';
import type { CommunityRecord, JourneyCountry, ProfileRecord } from '@/core/records/member';
import { genderType, relationshipType } from '@/core/vocabulary/members';
import type { updateProfile } from '@/store/actions/profileActions';

type ProfileDelta = Parameters<typeof updateProfile>[0]['delta'];

/** Absent: as it was, and not sent. Null: emptied here. */
type Text = string | null | undefined;

/** All that the screen edits, until it is saved as a whole. */
export type ProfileForm = {
  firstName: FormField;
  lastName: FormField;
  workTitle: FormField;
  workPlace: FormField;
  /** A day, as the server sent it or as it was chosen here. */
  birthday: string | Date | null;
  relationship: number;
  numOfKids: number;
  gender: number;
  showAge?: boolean;
  showRelationship?: boolean;
  showGender?: boolean;
  originCountry: { [Field in keyof JourneyCountry]: JourneyCountry[Field] | null };
  origin: { value: Text; googlePlaceId: Text };
  currentlyLiveInCity: { value: Text; cityId: Text };
  currentlyLiveIn: { value: Text; id: Text };
  journeyArrivedDate: string | Date | null | undefined;
  bio: Text;
  /** To which the member belongs, or moves. */
  community?: CommunityRecord | null;
};

export function createForm(profile: ProfileRecord): ProfileForm {
  const { user, name, workDetails, settings } = profile;
  const { journey = {}, community } = user;
  return {
    firstName: { value: name?.firstName },
    lastName: { value: name?.lastName },
    workTitle: { value: workDetails?.title },
    workPlace: { value: workDetails?.place },
    birthday: profile.birthday ?? null,
    relationship: profile.relationship ?? relationshipType.UNKNOWN,
    numOfKids: profile.numOfKids ?? 0,
    gender: profile.gender ?? genderType.UNKNOWN,
    showAge: settings?.showAge,
    showRelationship: settings?.showRelationship,
    showGender: settings?.showGender,
    originCountry: { ...journey.originCountry },
    origin: { value: journey.origin, googlePlaceId: journey.originGoogleId },
    currentlyLiveInCity: { value: journey.destinationCity?.name ?? community?.cityName, cityId: undefined },
    currentlyLiveIn: { value: journey.currentlyLiveIn, id: undefined },
    journeyArrivedDate: journey.arrivedDate,
    bio: profile.bio,
    community,
  };
}

export const isValid = (form: ProfileForm) =>
  [form.firstName, form.lastName, form.workTitle, form.workPlace].every(field => field.isValid !== false);

/** What was written and then deleted is emptied. */
const written = (text: Text) => (text === '' ? null : text);

export function toDelta(form: ProfileForm): ProfileDelta {
  const { originCountry, origin, currentlyLiveInCity, currentlyLiveIn, journeyArrivedDate: arrived } = form;
  const [firstName, lastName] = [form.firstName.value, form.lastName.value];
  return {
    user: {
      name: `${firstName} ${lastName}`,
      journey: {
        arrivedDate: arrived instanceof Date ? getFlatISODate(arrived) : arrived,
        originCountryName: originCountry.name,
        originPlaceSearchCountryFilter: originCountry.placeSearchCountryFilter,
        originGoogleId: origin.googlePlaceId,
        origin: origin.value,
        destinationCityName: currentlyLiveInCity.cityId ? currentlyLiveInCity.value : undefined,
        destinationCityId: currentlyLiveInCity.cityId,
        currentlyLiveIn: currentlyLiveIn.value,
        currentlyLiveInId: currentlyLiveIn.id,
      },
    },
    name: { firstName, lastName },
    workDetails: { title: written(form.workTitle.value), place: written(form.workPlace.value) },
    birthday: form.birthday && getFlatISODate(form.birthday),
    relationship: form.relationship,
    numOfKids: form.numOfKids,
    gender: form.gender,
    settings: { showAge: form.showAge, showRelationship: form.showRelationship, showGender: form.showGender },
    bio: written(form.bio),
    communityId: form.community?.id,
  };
}

/** Whether the member belongs elsewhere afterwards, so that much of what the app shows changes. */
export const movesMember = ({ user }: ProfileRecord, { originCountry, community }: ProfileForm) =>
  (user.journey?.originCountry?.name ?? null) !== (originCountry.name ?? null) || user.community?.id !== community?.id;
