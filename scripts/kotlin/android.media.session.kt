package android.media.session

class MediaSession { class Token }
