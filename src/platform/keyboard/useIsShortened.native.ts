export { useIsTyping as useIsShortened } from './useIsTyping'
