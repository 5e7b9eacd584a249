import { createElement } from 'react'
import type { LogoProps } from './LogoProps'
import { logoOutline } from './logoOutline'

/** The newspaper's name. Whatever stands around it gives it its label. */
export function Logo({ height, width, color, isShared }: LogoProps) {
  return createElement(
    'svg',
    {
      viewBox: logoOutline.viewBox,
      fill: color,
      'aria-hidden': true,
      style: {
        display: 'block',
        maxWidth: '100%',
        height: height ?? 'auto',
        width: width ?? (height && height * logoOutline.aspectRatio),
        aspectRatio: logoOutline.aspectRatio,
        viewTransitionName: isShared ? 'app-logo' : undefined,
      },
    },
    createElement('path', { d: logoOutline.path }),
  )
}
