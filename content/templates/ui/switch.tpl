# A line with a switch at its end. Its text is Text.
Switch size=(700,96)
  + UIToggle graphic=@Rail/On offGraphic=@Rail/Off
  + Fill color=#00000000
  + SelectableAudioTriggers
  Text anchor=stretch margin=(10,0,200,0)
    + Label style=strong fontSize=38 align=Left hitTarget=false
    + TermLabel
  Rail anchor=right pivot=(1,0.5) size=(170,78)
    + ToggleKnob toggle=^UIToggle knob=@Knob
    Off anchor=stretch
      + Image sprite=ui/pill hitTarget=false
    On anchor=stretch
      + Image sprite=ui/btn_green pixelScale=0.65 hitTarget=false
    Knob size=(72,72)
      + Image sprite=ui/round hitTarget=false
