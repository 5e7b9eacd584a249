/** A browser's back button reaches the router through the address bar. */
export function useBackButton(_onBack: () => boolean, _leadsElsewhere = false) {}
