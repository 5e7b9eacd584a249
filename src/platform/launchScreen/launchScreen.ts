/** The page itself shows the paper's name until the app draws over it. */
export const launchScreen = {
  hold() {},
  release() {
    document.getElementById('launch')?.remove()
  },
}
