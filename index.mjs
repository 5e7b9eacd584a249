// From its own file: the front door of the package brings all of its parts into the browser build. That file is
// source code with types of its own, so this one stays out of the type check.
import registerRootComponent from 'expo/src/launch/registerRootComponent'
import { App } from '@/app/App'
import { answerCars } from '@/app/start/answerCars'

// `EXPO_PUBLIC_GALLERY=1 npm run dev` shows the common pieces instead, for whoever builds a screen from them.
registerRootComponent(
  __DEV__ && process.env.EXPO_PUBLIC_GALLERY ? require('@/ui/gallery/GalleryView').GalleryView : App,
)
answerCars()
