# A heart level and its perk.
Level size=(820,132)
  + CanvasGroup
  + Image sprite=ui/card
  + HeartLvlCell icon=@Icon card=@:Image unlockedColor=#DDF0C8 heartLvlText=@Heart/Number perkDescText=@Text perkLvlText=@Lvl perkValChangeText=@Change
      unlockedPanel=@Done lockedPanel=@Locked unlockVfx=@Sparks cellSize=(820,132)
  Heart anchor=left pos=(24,2) size=(100,100)
    + Image sprite=hud/heart keepAspect hitTarget=false
    Number anchor=center pos=(0,2) size=(70,50)
      + Label style=number fontSize=38 autoSize hitTarget=false
  Icon anchor=left pos=(148,2) size=(84,84)
    + Image keepAspect hitTarget=false
  Text anchor=stretch margin=(254,14,130,56)
    + Label style=heading fontSize=34 wrap autoSize align=Left hitTarget=false
  Lvl anchor=bottom-left pos=(254,18) size=(76,36)
    + Label style=body fontSize=26 autoSize align=Left hitTarget=false
  Change anchor=bottom-left pos=(336,18) size=(260,36)
    + Label style=heading fontSize=26 autoSize align=Left hitTarget=false
  Done anchor=right pos=(-26,2) size=(82,82)
    + Image sprite=ui/round@moss hitTarget=false
    Star anchor=center pos=(0,2) size=(58,58)
      + Image sprite=hud/star keepAspect hitTarget=false
  Locked anchor=right pos=(-34,2) size=(66,66)
    + Image sprite=hud/lock keepAspect hitTarget=false
  Sparks anchor=center inactive
    + ParticleSystem sprites=[effects/spark] burst=14 rate=10 duration=0.5 life=(0.5,1) speed=(60,190) spread=180 area=(760,90) startSize=0.5 sizeOverLife="0:0.2 0.3:1 1:0.1"
