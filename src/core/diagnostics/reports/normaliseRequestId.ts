export function normaliseRequestId(requestId: string | undefined): string | undefined {
  return requestId?.trim().slice(0, 128) || undefined
}
