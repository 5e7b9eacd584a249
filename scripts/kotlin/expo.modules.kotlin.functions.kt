package expo.modules.kotlin.functions

enum class Queues { MAIN, DEFAULT }
class AsyncFunction { fun runOnQueue(queue: Queues) = this }
