# Holds short messages, over everything else.
Messages rect
  + Canvas sortingLayer=UI_Front sortingOrder=900
  + CanvasTolCamera cameraDepth=Depth20
  + SystemTextSubView systemTextPool=@Area/Top systemTextCriticalPool=@Area/Critical floatingTextPool=@Floating
  # Above the news at the bottom of the screen.
  Area anchor=stretch
    + UISafeArea
    Top anchor=top size=(10,10)
      + UIObjectPool prefab=screen/message
    Critical anchor=top size=(10,10)
      + UIObjectPool prefab=screen/message_critical
  Floating size=(10,10)
    + UIObjectPool prefab=screen/message_floating
