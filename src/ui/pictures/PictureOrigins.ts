import { createContext, useContext } from 'react'
import { newsroomOrigin } from '@/platform/newsroom/newsroomOrigin'

const OriginsContext = createContext<readonly string[] | undefined>(undefined)

/** The sites that serve their pictures in any size, such as "https://www.kovarelo.com": where the content comes from. */
export const PictureOrigins = OriginsContext.Provider

export function usePictureOrigins(): readonly string[] {
  return useContext(OriginsContext) ?? [newsroomOrigin()]
}
