package com.facebook.react;

/** In Java, as there: Kotlin has other names for its functions then. */
public abstract class ReactActivity extends androidx.activity.ComponentActivity {
  @Override protected void onCreate(android.os.Bundle savedInstanceState) {}
  @Override public void onNewIntent(android.content.Intent intent) {}
  protected String getMainComponentName() { return null; }
  protected ReactActivityDelegate createReactActivityDelegate() { return null; }
  public void invokeDefaultOnBackPressed() {}
}
