import { serviceScope } from '@/ui/serviceScope'
import type { Services } from './Services'

export const [ServicesScope, useServices] = serviceScope<Services>('App')
