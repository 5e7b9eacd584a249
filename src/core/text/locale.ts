/** The one language of the app, whatever the device is set to. */
export const appLocale = 'es-CO'
