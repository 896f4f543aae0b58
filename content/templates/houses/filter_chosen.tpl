# An active filter; a click removes it.
FilterChosen size=(186,78)
  + Image sprite=ui/btn_orange pixelScale=0.6
  + UIButton
  + UIHouseDecorFilterSelectedCell button=@:UIButton filterText=@Text
  + SelectableAudioTriggers
  Text anchor=stretch margin=(18,4,48,14)
    + Label style=label fontSize=28 autoSize hitTarget=false
  Away anchor=right pivot=(0.5,0.5) pos=(-28,5) size=(36,36)
    + Image sprite=ui/close hitTarget=false
