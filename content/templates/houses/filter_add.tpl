FilterAdd size=(250,78)
  + Image sprite=ui/btn_green pixelScale=0.6
  + UIButton
  + UIHouseDecorFilterSelectAddCell button=@:UIButton
  + TermLabel term=House/AllKinds label=@Text
  + SelectableAudioTriggers
  Text anchor=stretch margin=(26,4,26,14)
    + Label style=label fontSize=32 autoSize hitTarget=false
