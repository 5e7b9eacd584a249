/** The film gives the window back before the phone has turned it upright, or made it large again. */
export { useUntilTurned as useStillPages } from '../player/useUntilTurned'
