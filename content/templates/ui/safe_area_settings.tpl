# The widest that panels get, also in wide windows.
Settings
  + UISafeAreaSettings maxWidth=1080
