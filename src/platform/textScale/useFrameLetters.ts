/** Browsers write larger in frames as well. */
export const useFrameLetters = () => 1
