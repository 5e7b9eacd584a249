import { createContext, type ReactNode, useContext } from 'react'

/**
 * What a feature's screens need from the app, handed down by `app/`: the feature names the shape, the app fills it.
 *
 *     export const [WelcomeScope, useWelcome] = serviceScope<WelcomeServices>('Welcome')
 */
export function serviceScope<Services>(name: string) {
  const Context = createContext<Services | undefined>(undefined)

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each feature, outside of all components
  function Scope({ services, children }: { services: Services; children: ReactNode }) {
    return <Context.Provider value={services}>{children}</Context.Provider>
  }

  // biome-ignore lint/correctness/noComponentHookFactories: as above
  function useServices(): Services {
    const services = useContext(Context)
    if (!services) throw new Error(`${name}: its services are missing from the tree`)
    return services
  }

  return [Scope, useServices] as const
}
