package android.view

class Window { val decorView = View() }
class View { fun post(work: () -> Unit) = true }
