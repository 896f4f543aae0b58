# The curtain: hills, the game's name, a bear on the way, and how far it is.
Loading rect
  + Canvas sortingLayer=UI_Mid
  + CanvasGroup
  + UILoadingScreen loadingText=@Foot/Text loadingPercentText=@Foot/Bar/Percent bundleVersionText=@Foot/Version bar=@Foot/Bar/Fill
  Sky anchor=stretch margin=(-2000,-200,-2000,-200)
    + Fill color=#93D3EC
  Hills anchor=bottom pivot=(0.5,0) pos=(0,340) size=(1082,560)
    + Image sprite=sky/hills hitTarget=false
  HillsLeft anchor=bottom pivot=(0.5,0) pos=(-1080,340) size=(1082,560)
    + Image sprite=sky/hills hitTarget=false
  HillsRight anchor=bottom pivot=(0.5,0) pos=(1080,340) size=(1082,560)
    + Image sprite=sky/hills hitTarget=false
  Lawn anchor=bottom pivot=(0.5,0) pos=(0,-200) size=(5000,560)
    + Fill color=#86C565
  Cloud anchor=top pos=(-330,-190) size=(300,140)
    + Image sprite=sky/cloud hitTarget=false
  Cloud2 anchor=top pos=(330,-690) size=(220,103)
    + Image sprite=sky/cloud hitTarget=false
  House anchor=bottom pivot=(0.5,0) pos=(0,250) size=(1080,720)
    + Image sprite=scenes/welcome hitTarget=false
    Maple anchor=bottom pivot=(0.5,0) pos=(-140,30) size=(260,360)
      + RigImage look=maple clip=cheer hitTarget=false
    Clover anchor=bottom pivot=(0.5,0) pos=(270,24) size=(260,360)
      + RigImage look=clover clip=idle flipX=true hitTarget=false
  Title anchor=top pos=(0,-400) size=(1000,330)
    + Image sprite=title/name hitTarget=false
  Foot anchor=bottom pivot=(0.5,0) pos=(0,60) size=(760,200)
    Text anchor=top pos=(0,-20) size=(760,50)
      + Label style=heading hitTarget=false
    Bar anchor=bottom pivot=(0.5,0) pos=(0,60) size=(640,52)
      + Image sprite=ui/bar_frame hitTarget=false
      Fill anchor=stretch margin=(8,8,8,9)
        + Image sprite=ui/bar_fill fillDirection=Right fillAmount=0 hitTarget=false
      Percent anchor=stretch
        + Label style=label hitTarget=false
    Version anchor=bottom pos=(0,0) size=(500,34)
      + Label style=small hitTarget=false
