/** In browsers the site's own rules hold. */
export function sendNoCookies() {}
