/** In browsers the buttons on a card are stops of their own. */
export const useHeardAsAction = () => ({})
