FilterCell size=(350,66)
  + Image sprite=ui/card
  + UIButton pressScale=0.97
  + UIHouseDecorFilterDropdownCell button=@:UIButton filterText=@Text selectedBg=@Chosen selectedTextColor=#5A2F45 notSelectedTextColor=#5A2F45
  + SelectableAudioTriggers
  Chosen anchor=stretch inactive
    + Image sprite=ui/card color=#FFDD7C hitTarget=false
  Text anchor=stretch margin=(24,4,24,8)
    + Label style=heading fontSize=28 align=Left hitTarget=false
