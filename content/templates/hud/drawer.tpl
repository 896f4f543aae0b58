# A button of the bar that holds several others.
Drawer : hud/nav_button
  + HudDrawer button=@:UIButton sheet=@Sheet content=@Sheet/Card anchorAlert=@Alert
  Sheet anchor=top pivot=(0.5,0) pos=(0,6) size=(10,10) inactive
    Outside anchor=center size=(4200,4200)
      + Image color=#00000000
      + UIButton pressScale=1
      + EscapeButton
    Card anchor=bottom pivot=(0.5,0) size=(230,232)
      + Image sprite=ui/card
      + StackLayout spacing=6 padding=(26,24,26,28) align=Center fitWidth=true
