import { CarNews } from '@/features/car/CarNews'
import { carProfiles } from '@/features/car/CarProfile'
import { CarService } from '@/features/car/CarService'
import type { VehicleCrashlytics } from '@/features/car/diagnostics/VehicleCrashlytics'
import type { Car } from '@/platform/car/Car'
import { openCarMemory } from '@/platform/car/openCarMemory'
import { carSources } from './carSources'
import type { LateServices } from './LateServices'

/** A car that has asked for the app gets its lists and its player. */
export function serveCar(car: Car, crashlytics: VehicleCrashlytics, late: LateServices) {
  const { app, audience, audio, session } = late
  const profile = carProfiles[car.system]
  const clock = Date.now
  const news = new CarNews({
    sources: carSources(late),
    memory: openCarMemory(car.system),
    owner: () => (session.reader ? `identity:${session.reader.uid}` : 'anon'),
    kept: profile.kept,
    crashlytics,
    clock,
  })
  const service = new CarService({
    car,
    profile,
    news,
    player: audio.player,
    session,
    config: app.config,
    connectivity: app.connectivity,
    crashlytics,
    tags: audience.vehicleTags,
    recordEvent: (name, properties) => audience.cleverTap?.recordEvent(name, properties),
    clock,
  })
  late.car = service
  service.start()
}
