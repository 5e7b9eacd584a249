import { createElement } from 'react'
import type { LogoProps } from './LogoProps'
import { initialOutline, logoOutline } from './logoOutline'

/** The newspaper's name. Whatever stands around it gives it its label. */
export function Logo({ height, width, color, isShared, isInitial }: LogoProps) {
  const { viewBox, aspectRatio, path } = isInitial ? initialOutline : logoOutline
  return createElement(
    'svg',
    {
      viewBox,
      fill: color,
      'aria-hidden': true,
      style: {
        display: 'block',
        maxWidth: '100%',
        height: height ?? 'auto',
        width: width ?? (height && height * aspectRatio),
        aspectRatio,
        viewTransitionName: isShared ? 'app-logo' : undefined,
      },
    },
    createElement('path', { d: path }),
  )
}
