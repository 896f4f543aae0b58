# Screens are no wider than the picture that they were drawn for.
Settings
  + UISafeAreaSettings maxWidth=1080
