package android.app;

import android.content.Intent;

public class Activity extends android.content.Context {
  protected void onCreate(android.os.Bundle savedInstanceState) {}
  protected void onNewIntent(Intent intent) {}
  public Intent getIntent() { return null; }
  public void setIntent(Intent intent) {}
  public final Application getApplication() { return null; }
  public android.view.Window getWindow() { return null; }
  public void setRequestedOrientation(int orientation) {}
  public int getRequestedOrientation() { return 0; }
  public boolean isInPictureInPictureMode() { return false; }
  public boolean enterPictureInPictureMode(PictureInPictureParams wishes) { return false; }
  public boolean moveTaskToBack(boolean isNonRoot) { return false; }
  public void registerScreenCaptureCallback(java.util.concurrent.Executor place, ScreenCaptureCallback callback) {}
  public final void runOnUiThread(Runnable work) {}
  public interface ScreenCaptureCallback { void onScreenCaptured(); }
}
