import type { NationalityGroupRecord } from '@/core/records/member';

type TopCity = NonNullable<NationalityGroupRecord['topCities']>[number];

/** A group's city as a row of the city search. */
export const formatTopCitiesToMatchPlacesServiceResponse = ({ cityId, name, count }: TopCity) => ({
  id: cityId,
  description: name,
  count,
});
