# A heart level and its perk. The levels are joined to one path.
Level size=(828,148)
  + HeartLvlCell icon=@Card/Icon heartLvlText=@Heart/Number perkDescText=@Card/Text perkLvlText=@Card/Lvl perkValChangeText=@Card/Change barTop=@Top barBot=@Bottom unlockAnim=@Heart:AnimSimple
      rndrsToChange=[{rndr=@Card/State lockedSprite=hud/lock unlockedSprite=hud/star}] graphicsToChangeColor=[{graphics=(@Card:Image) unlockedColor=#DDF0C8},{graphics=(@Heart:Image,@Card/Icon:Image) lockedColor=#C9B8CE}]
      unlockedPanel=@Card/Done unlockVfx=@Sparks cellSize=(828,148)
  Top anchor=top-left pivot=(0.5,1) pos=(66,0) size=(22,74)
    + Fill hitTarget=false
  Bottom anchor=bottom-left pivot=(0.5,0) pos=(66,0) size=(22,74)
    + Fill hitTarget=false
  Card anchor=stretch margin=(134,7,0,7)
    + Image sprite=ui/card hitTarget=false
    Icon anchor=left pos=(20,2) size=(84,84)
      + Image keepAspect hitTarget=false
    Text anchor=stretch margin=(122,14,116,58)
      + Label style=heading fontSize=31 wrap autoSize align=Left hitTarget=false
    Lvl anchor=bottom-left pos=(122,16) size=(76,36)
      + Label style=body fontSize=26 autoSize align=Left hitTarget=false
    Change anchor=bottom-left pos=(204,16) size=(260,36)
      + Label style=heading fontSize=26 autoSize align=Left hitTarget=false
    Done anchor=right pos=(-20,2) size=(82,82)
      + Image sprite=ui/round@moss hitTarget=false
    State anchor=right pos=(-32,4) size=(58,58)
      + Image keepAspect hitTarget=false
  Heart anchor=left pos=(8,0) size=(116,116)
    + Image sprite=hud/heart keepAspect hitTarget=false
    + AnimSimple playOnEnable=false duration=0.6 animateScale scale="0:1 0.3:1.35 0.6:0.92 1:1"
    Number anchor=center pos=(0,2) size=(78,54)
      + Label style=number fontSize=40 autoSize hitTarget=false
  Sparks anchor=center inactive
    + ParticleSystem sprites=[effects/spark] burst=14 rate=10 duration=0.5 life=(0.5,1) speed=(60,190) spread=180 area=(760,90) startSize=0.5 sizeOverLife="0:0.2 0.3:1 1:0.1"
