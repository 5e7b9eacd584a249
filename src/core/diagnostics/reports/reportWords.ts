type ValueOf<T> = T[keyof T]

/** Those whose names in the code the log tells, too. Only whoever judges a failure needs them. */
export const ErrorOriginLayer = {
  ui: 'app_ui',
  domain: 'app_domain',
  data: 'app_data',
  nativeBridge: 'native_bridge',
  globalHandler: 'global_handler',
} as const
export type ErrorOriginLayer = ValueOf<typeof ErrorOriginLayer>

export const ErrorReportPolicy = {
  report: 'report',
  breadcrumbOnly: 'breadcrumb_only',
  drop: 'drop',
  dropDuplicate: 'drop_duplicate',
  sampled: 'sampled',
} as const
export type ErrorReportPolicy = ValueOf<typeof ErrorReportPolicy>
