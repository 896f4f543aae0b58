# The background of the loading screen: hills, the house with two bears in front of it, and the game's name.
View anchor=stretch
  Sky anchor=stretch margin=(-2000,-200,-2000,-200)
    + Fill color=#93D3EC
  Hills : screen/hills pos=(0,340)
  Lawn anchor=bottom pivot=(0.5,0) pos=(0,-200) size=(7000,560)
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
