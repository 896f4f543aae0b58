# An item on the board.
Thing size=(136,136)
  + CanvasGroup
  + Fill color=#00000000
  + UIButton pressScale=0.94
  + UIMergeBoardItemView canvasGroup=@ button=@:UIButton iconRndr=@Icon statusParent=@Status completePanels=(@Wanted)
  Wanted anchor=stretch margin=(12,12,12,12) inactive
    + Image sprite=merge/wanted hitTarget=false
  Icon anchor=stretch margin=(13,11,13,15)
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
  Status anchor=stretch
