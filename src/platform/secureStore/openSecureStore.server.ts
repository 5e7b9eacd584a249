import { MemorySecureStore } from './MemorySecureStore'

export const openSecureStore = () => new MemorySecureStore()
