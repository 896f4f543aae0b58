# The first image while the program starts. The loading screen continues from it.
Splash rect
  + Canvas sortingLayer=UI_Back
  + CanvasTolCamera cameraDepth=Depth0
  + UISplashScreen
  View : screen/view
