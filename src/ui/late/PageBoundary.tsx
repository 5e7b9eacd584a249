import { Component, createContext, type ErrorInfo, type ReactNode, useContext, useRef } from 'react'
import { FailureMessage } from '@/ui/loading/FailureMessage'

interface RenderFailure {
  error: unknown
  /** What could not be drawn. */
  context: string
  /** On which page. */
  screen: string
  componentStack?: string
}

/** Told by the app who reports what could not be drawn. */
export const RenderReports = createContext<(failure: RenderFailure) => void>(() => {})

const PageName = createContext('')

interface PageBoundaryProps {
  /** What is drawn here, for the report. */
  name: string
  /** Stands above the message: the way out of a page that has no bars around it. */
  wayOut?: ReactNode
  children: ReactNode
}

/** A page that fails takes nothing else with it: the bars and the other pages stay, and it can be tried again. */
export function PageBoundary({ name, wayOut, children }: PageBoundaryProps) {
  const who = useRef(undefined)
  const message = (failure: unknown, tryAgain: () => void) => (
    <>
      {wayOut}
      <FailureMessage failure={failure} title="No pudimos mostrar esta página" onRetry={tryAgain} who={who} />
    </>
  )
  return (
    <Boundary onError={useReport(name, name)} instead={message}>
      <PageName value={name}>{children}</PageName>
    </Boundary>
  )
}

/** A part of a page that can't be drawn is left out. */
export function PieceBoundary({ children }: Pick<PageBoundaryProps, 'children'>) {
  return (
    <Boundary onError={useReport('piece', useContext(PageName))} instead={() => null}>
      {children}
    </Boundary>
  )
}

function useReport(context: string, screen: string) {
  const report = useContext(RenderReports)
  return (error: unknown, { componentStack }: ErrorInfo) =>
    report({ error, context, screen, componentStack: componentStack ?? undefined })
}

interface BoundaryProps {
  onError: (error: unknown, info: ErrorInfo) => void
  instead: (failure: unknown, tryAgain: () => void) => ReactNode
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
    return this.props.instead(failure, () => this.setState({ failure: undefined }))
  }
}
