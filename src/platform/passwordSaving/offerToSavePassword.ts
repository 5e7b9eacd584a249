/** Browsers ask by themselves. */
export function offerToSavePassword() {}
