import { observer } from 'mobx-react-lite'
import { type ComponentType, type ReactNode, useCallback } from 'react'
import type { Entry } from '../Router'
import { useRouter } from '../RouterScope'
import { layersOf } from './layers'
import { StackView } from './StackView'
import type { StackViewProps } from './StackViewProps'
import { useBackButton } from './useBackButton'

export interface FrameProps {
  /** The pages inside the frame, the one on top last. */
  pages: readonly Entry[]
  /** How many of them can't be swiped away. */
  fixed: number
  /** Nothing covers the frame. */
  isOnTop: boolean
  render: (entry: Entry) => ReactNode
}

interface PageStackProps extends Pick<StackViewProps, 'ground'> {
  /** Stands around the pages that have a frame. */
  frame: ComponentType<FrameProps>
  render: (entry: Entry) => ReactNode
}

const isFrame = ({ route }: Entry) => route.frame !== undefined

/** Everything that the router shows. */
export const PageStack = observer(function PageStack({ frame: Frame, ground, render }: PageStackProps) {
  const router = useRouter()
  const goBack = useCallback(() => {
    if (router.isAtStart) return false
    router.back()
    return true
  }, [router])
  useBackButton(goBack)
  const pages = router.livePages
  const fixed = pages.length - router.stack.length + 1
  const layers = layersOf(pages)
  const fixedLayers = layersOf(pages.slice(0, fixed)).length

  return (
    <StackView
      entries={layers.map(({ entry }) => entry)}
      fixed={fixedLayers}
      ground={ground}
      onClosed={({ key }) => router.leave(layers.find(({ entry }) => entry.key === key)?.pages ?? [])}
      isFrame={isFrame}
      render={(entry, isActive) => {
        const layer = layers.find((each) => each.entry.key === entry.key)!
        if (!layer.isFramed) return render(layer.pages[0]!)
        return (
          <Frame
            pages={layer.pages}
            fixed={layer === layers[0] ? fixed : 1}
            isOnTop={isActive}
            render={render}
          />
        )
      }}
    />
  )
})
