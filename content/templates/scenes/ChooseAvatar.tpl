# Both bears before the mirror.
ChooseAvatar
  + AvatarGameManager avatarGameView=@Mirror
  Mirror rect
    + Canvas
    + Raycaster
    + AvatarGameView avatarSubViewPrefab=mirror/mirror uiParent=@Place
    Sky anchor=stretch margin=(-2000,-200,-2000,-200)
      + Fill color=#93D3EC
    Hills anchor=bottom pivot=(0.5,0) pos=(0,0) size=(1082,560)
      + Image sprite=sky/hills hitTarget=false
    HillsLeft anchor=bottom pivot=(0.5,0) pos=(-1080,0) size=(1082,560)
      + Image sprite=sky/hills hitTarget=false
    HillsRight anchor=bottom pivot=(0.5,0) pos=(1080,0) size=(1082,560)
      + Image sprite=sky/hills hitTarget=false
    Place anchor=stretch
