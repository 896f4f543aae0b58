# Asks for the player's age and consent before the first garden.
PolicyAccept rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIPolicyAcceptDialog ageSlider=@Panel/Age/Rail ageText=@Panel/Number youngerButton=@Panel/Age/Younger olderButton=@Panel/Age/Older
    termsButton=@Panel/SmallPrint/Terms privacyPolicyButton=@Panel/SmallPrint/Privacy acceptButton=@Panel/Accept
  + PanelEntrance panel=@Panel
  Panel : ui/panel size=(880,900)
    Ribbon
      Title
        + TermLabel term=Account/Welcome
    Close inactive
    Says : ui/speaker anchor=top pivot=(0.5,1) pos=(0,-104) size=(760,170)
      Bear
        + RigImage look=mamabear
      Bubble
        Text
          + Label hitTarget
          + TermLabel term=Account/HowOld
          + TextLinkTrigger text=@ onLinkClicked=@:SmallPrint.Open
          + SmallPrint
    Number anchor=top pivot=(0.5,1) pos=(0,-270) size=(300,130)
      + Label style=title fontSize=110 hitTarget=false text="?"
    Age anchor=top pivot=(0.5,1) pos=(0,-420) size=(740,110)
      Younger anchor=left pivot=(0,0.5) size=(96,96)
        + Image sprite=ui/round
        + UIButton
        Sign anchor=stretch
          + Label style=title hitTarget=false text="-"
      Rail size=(470,56)
        + Image sprite=ui/bar_frame
        + Slider minValue=3 maxValue=99 value=3 wholeNumbers handle=@Knobs/Knob fill=@Fill
        Fill anchor=stretch margin=(8,8,8,9)
          + Image sprite=ui/bar_fill fillDirection=Right hitTarget=false
        Knobs anchor=stretch margin=(36,0,36,0)
          Knob anchor=left pivot=(0.5,0.5) size=(88,88)
            + Image sprite=ui/round hitTarget=false
      Older anchor=right pivot=(1,0.5) size=(96,96)
        + Image sprite=ui/round
        + UIButton
        Sign anchor=stretch
          + Label style=title hitTarget=false text="+"
    Accept : ui/button anchor=bottom pivot=(0.5,0) pos=(0,170) size=(420,116)
      Label
        Text
          + TermLabel term=Account/OpenTheGate
    SmallPrint anchor=bottom pivot=(0.5,0) pos=(0,64) size=(700,76)
      Terms anchor=left pivot=(0,0.5) size=(340,76)
        + Image sprite=ui/card pixelScale=0.7
        + UIButton
        Text anchor=stretch margin=(16,6,16,6)
          + Label style=small fontSize=30 autoSize hitTarget=false
          + TermLabel term=Legal/Terms
      Privacy anchor=right pivot=(1,0.5) size=(340,76)
        + Image sprite=ui/card pixelScale=0.7
        + UIButton
        Text anchor=stretch margin=(16,6,16,6)
          + Label style=small fontSize=30 autoSize hitTarget=false
          + TermLabel term=Legal/Privacy
