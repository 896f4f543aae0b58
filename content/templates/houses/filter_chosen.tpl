FilterChosen size=(320,82)
  + Image sprite=ui/btn_orange pixelScale=0.6
  + UIButton
  + UIHouseDecorFilterSelectedCell button=@:UIButton filterText=@Text
  + SelectableAudioTriggers
  Text anchor=stretch margin=(26,4,26,14)
    + Label style=label fontSize=32 autoSize hitTarget=false
