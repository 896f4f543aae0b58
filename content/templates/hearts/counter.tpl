# The number of hearts, the level that they have bought, and the way to the next level.
Hearts size=(206,72)
  + Image sprite=ui/pill
  + UIButton pressScale=0.97
  + ResourceHeartLvlView specType=Heart resourceInfo=@Number button=@:UIButton heartLvlText=@Icon/Level progressBar=@Bar/Fill anchorAlert=@Alert
  + HeartLvlHudButton button=@:UIButton viewPrefab=hearts/hearts anchorAlert=@Alert
  + LootFlyUpReceiver location=@Icon
  Number anchor=stretch margin=(58,4,16,16)
    + Label style=number autoSize hitTarget=false
    + UIResourceInfoCount text=@:Label
  Bar anchor=stretch-bottom pivot=(0.5,0) margin=(62,-20,20,10)
    + Image sprite=ui/bar_fill pixelScale=0.2 color=#9C38A6 hitTarget=false
    Fill anchor=stretch
      + Image sprite=ui/bar_fill pixelScale=0.2 fillDirection=Right fillAmount=0 hitTarget=false
  Alert anchor=top-right pos=(-12,-4) size=(48,48)
    + UIAnchor prefab=hud/badge
  Icon anchor=left pos=(-44,0) size=(92,92)
    + Image sprite=hud/heart
    Level anchor=center pos=(0,2) size=(60,50)
      + Label style=number fontSize=34 autoSize hitTarget=false
