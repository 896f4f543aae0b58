# A house or a room in the list.
RoomCell size=(390,78)
  + Image sprite=ui/card
  + UIButton pressScale=0.97
  + UIHouseRoomSelectButton button=@:UIButton roomText=@Text selectedBg=@Chosen lockedBg=@Lock anchorNew=@New unlockedTextColor=#5A2F45 lockedTextColor=#A98A94
  + SelectableAudioTriggers
  Chosen anchor=stretch inactive
    + Image sprite=ui/card color=#FFDD7C hitTarget=false
  Text anchor=stretch margin=(26,6,70,10)
    + Label style=heading fontSize=32 align=Left autoSize hitTarget=false
  Lock anchor=right pos=(-40,2) size=(50,50) inactive
    + Image sprite=hud/lock hitTarget=false
  New anchor=top-right pos=(-16,-14) size=(44,44)
    + UIAnchor prefab=hud/badge
