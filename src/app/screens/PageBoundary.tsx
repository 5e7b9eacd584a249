import { Component, type ErrorInfo, type ReactNode } from 'react'
import { MessagePage } from '@/ui/loading/MessagePage'
import { useServices } from '../services/ServicesScope'

interface PageBoundaryProps {
  /** What is drawn here, for the report. */
  name: string
  children: ReactNode
}

/** A page that fails takes nothing else with it: the bars and the other pages stay, and it can be tried again. */
export function PageBoundary({ name, children }: PageBoundaryProps) {
  const { uncaughtErrors } = useServices()
  const report = (error: unknown, { componentStack }: ErrorInfo) =>
    uncaughtErrors.onRenderError({ error, context: name, componentStack: componentStack ?? undefined })
  return <Boundary onError={report}>{children}</Boundary>
}

interface BoundaryProps {
  onError: (error: unknown, info: ErrorInfo) => void
  children: ReactNode
}

class Boundary extends Component<BoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false }

  static getDerivedStateFromError() {
    return { hasFailed: true }
  }

  override componentDidCatch(error: unknown, info: ErrorInfo) {
    this.props.onError(error, info)
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children
    const tryAgain = { label: 'Reintentar', onPress: () => this.setState({ hasFailed: false }) }
    return (
      <MessagePage role="alert" icon="warning" title="No pudimos mostrar esta página" action={tryAgain} />
    )
  }
}
