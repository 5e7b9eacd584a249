import { Component, type ErrorInfo, type ReactNode } from 'react'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { useServices } from '../services/ServicesScope'

interface PageBoundaryProps {
  /** What is drawn here, for the report. */
  name: string
  /** Stands above the message: the way out of a page that has no bars around it. */
  wayOut?: ReactNode
  children: ReactNode
}

/** A page that fails takes nothing else with it: the bars and the other pages stay, and it can be tried again. */
export function PageBoundary({ name, wayOut, children }: PageBoundaryProps) {
  const { uncaughtErrors } = useServices()
  const report = (error: unknown, { componentStack }: ErrorInfo) =>
    uncaughtErrors.onRenderError({ error, context: name, componentStack: componentStack ?? undefined })
  return (
    <Boundary onError={report} wayOut={wayOut}>
      {children}
    </Boundary>
  )
}

interface BoundaryProps extends Pick<PageBoundaryProps, 'wayOut'> {
  onError: (error: unknown, info: ErrorInfo) => void
  children: ReactNode
}

interface BoundaryState {
  /** A page whose code did not arrive is one that could not be loaded. */
  failure: unknown
}

class Boundary extends Component<BoundaryProps, BoundaryState> {
  override state: BoundaryState = { failure: undefined }

  static getDerivedStateFromError(error: unknown): BoundaryState {
    return { failure: error ?? new Error('Nothing was thrown') }
  }

  override componentDidCatch(error: unknown, info: ErrorInfo) {
    this.props.onError(error, info)
  }

  override render() {
    const { failure } = this.state
    if (!failure) return this.props.children
    const tryAgain = () => this.setState({ failure: undefined })
    return (
      <>
        {this.props.wayOut}
        <FailureMessage failure={failure} title="No pudimos mostrar esta página" onRetry={tryAgain} />
      </>
    )
  }
}
