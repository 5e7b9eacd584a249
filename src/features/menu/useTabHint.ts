/** Browsers say by themselves what can be done with a tab. */
export const useTabHint = (_isSelected: boolean, _label?: string) => undefined
