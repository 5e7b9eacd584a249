package androidx.core.app

class PictureInPictureModeChangedInfo(val isInPictureInPictureMode: Boolean)
