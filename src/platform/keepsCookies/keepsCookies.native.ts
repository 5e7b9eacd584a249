/** Phones keep the session themselves. */
export const keepsCookies = () => true
