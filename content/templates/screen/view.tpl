# Hills, the house with two bears before it, and the game's name.
View anchor=stretch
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
