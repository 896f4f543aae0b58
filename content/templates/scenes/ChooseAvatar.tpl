# The player designs both bears at the mirror.
ChooseAvatar
  + AvatarGameManager avatarGameView=@Mirror
  Mirror rect
    + Canvas
    + Raycaster
    + AvatarGameView avatarSubViewPrefab=mirror/mirror uiParent=@Place
    Sky anchor=stretch margin=(-2000,-200,-2000,-200)
      + Fill color=#93D3EC
    Hills : screen/hills
    Place anchor=stretch
