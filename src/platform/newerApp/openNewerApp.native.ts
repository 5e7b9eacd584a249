/** On phones all code comes with the app. */
export const openNewerApp = async () => false
