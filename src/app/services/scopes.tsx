import type { ComponentType, Provider, ReactNode } from 'react'

/** Something that stands around a part of the app, and gives it what it needs. */
export type Wrap = (inside: ReactNode) => ReactNode

export function scope<Value>(
  Scope: ComponentType<{ services: Value; children: ReactNode }>,
  value: Value,
): Wrap {
  return (inside) => <Scope services={value}>{inside}</Scope>
}

export function value<Value>(Scope: Provider<Value>, given: Value): Wrap {
  return (inside) => <Scope value={given}>{inside}</Scope>
}

/** They don't need each other's, so the order doesn't matter. */
export const nest = (scopes: readonly Wrap[], inside: ReactNode): ReactNode =>
  scopes.reduceRight((inner, wrap) => wrap(inner), inside)
