# Where there is more of everything: with the bears who make wishes.
MoreCell size=(176,196)
  + Image sprite=ui/card color=#FFFFFFB0
  + UIHouseDecorGetMoreCell button=@:UIButton
  + UIButton pressScale=0.95
  + SelectableAudioTriggers
  Plus anchor=center pos=(0,44) size=(66,66)
    + Image sprite=ui/plus hitTarget=false
  Text anchor=bottom pos=(0,40) size=(156,56)
    + Label style=small fontSize=24 wrap hitTarget=false text=""
    + TermLabel term=House/GetMore label=@:Label
