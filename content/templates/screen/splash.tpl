# The first picture of the game. The loading screen takes over where it stands.
Splash rect
  + Canvas sortingLayer=UI_Back
  + CanvasTolCamera cameraDepth=Depth0
  + UISplashScreen
  View : screen/view
