/** The newspaper's name among all whose readers the account API knows. */
export const client = 'zizidedavivevevivorur'
