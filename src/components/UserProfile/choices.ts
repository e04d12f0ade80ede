/** The answers of the form as the backend keeps them. */
export const GenderData = ['male', 'female', 'Other', 'Prefer not to say'];

export const AgeData = ['<18', '18-25', '25-40', '40-60', '>60'];
