package expo.modules.kotlin.exception

class Exceptions {
  class MissingActivity : Exception()
  class ReactContextLost : Exception()
}
