import { serviceScope } from '@/ui/serviceScope'
import type { Services } from './services'

export const [ServicesScope, useServices] = serviceScope<Services>('App')
