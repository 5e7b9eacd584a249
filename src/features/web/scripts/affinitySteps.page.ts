import { controls, labelOf } from './plainText'
import scrollToTop from './scrollToTop.page'

const steps = ['comenzar', 'iniciar', 'siguiente', 'continuar', 'anterior', 'atras']
const longestLabel = 80

/** The affinity test shows its next question in place of the last one: each begins at its top. */
export default function affinitySteps(): void {
  // Before the page's own listeners: the same button may say something else after them.
  addEventListener(
    'click',
    ({ target }) => {
      const control = (target as Element | null)?.closest?.(controls)
      const label = control ? labelOf(control) : ''
      if (label.length <= longestLabel && steps.some((step) => label.includes(step))) scrollToTop()
    },
    true,
  )
}
