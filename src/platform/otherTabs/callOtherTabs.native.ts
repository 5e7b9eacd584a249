/** On a phone there is one of the app. */
export const callOtherTabs = (_name: string, _onCall: () => void) => () => {}
