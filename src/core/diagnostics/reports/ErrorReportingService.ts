import { ErrorDescriptor, type ErrorDescriptorFields } from './ErrorDescriptor'
import type { ErrorReporter } from './ErrorReporter'

/** The two shorthands with which features report: a failure, and a step that led to one. */
export class ErrorReportingService {
  constructor(private readonly reporter: Pick<ErrorReporter, 'recordError' | 'logEventWithFields'>) {}

  reportDomainError(
    error: unknown,
    {
      reason,
      fatal = false,
      ...fields
    }: Omit<ErrorDescriptorFields, 'originLayer'> & { reason: string; fatal?: boolean },
  ): Promise<void> {
    const descriptor = new ErrorDescriptor({ ...fields, originLayer: 'app_domain' })
    return this.reporter.recordError(error, descriptor, { reason, fatal })
  }

  addBreadcrumb(message: string, fields: Readonly<Record<string, unknown>> = {}): void {
    this.reporter.logEventWithFields(message, fields)
  }
}
