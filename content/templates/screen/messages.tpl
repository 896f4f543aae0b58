# Short messages over everything else.
Messages rect
  + Canvas sortingLayer=UI_Front sortingOrder=900
  + CanvasTolCamera cameraDepth=Depth20
  + SystemTextSubView systemTextPool=@Top systemTextCriticalPool=@Critical floatingTextPool=@Floating
  Top anchor=top pos=(0,-250) size=(10,10)
    + UIObjectPool prefab=screen/message
  Critical anchor=top pos=(0,-250) size=(10,10)
    + UIObjectPool prefab=screen/message_critical
  Floating size=(10,10)
    + UIObjectPool prefab=screen/message_floating
