export const GenderType = {
  MALE: 'male',
  FEMALE: 'female',
  OTHER: 'Other',
  PREFER_NOT_TO_SAY: 'Prefer not to say',
} as const;

export const GenderData = Object.values(GenderType);

export const AgeType = { FIRST: '<18', SECOND: '18-25', THIRD: '25-40', FOURTH: '40-60', FIFTH: '>60' } as const;

export const AgeData = Object.values(AgeType);
