# The thanks and the reward for a finished house.
Complete rect
  + Canvas
  + Raycaster
  + UIWidget
  + HouseCompleteCeremony houseRender=@Panel/Picture:UIHouseRender unitInfo=@Panel/Bear:UIUnitInfo msgText=@Panel/Words/Text rewardPool=@Panel/Rewards:UIObjectPool claimButton=@Panel/Claim
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers onOpen={playEvent=level_up}
  Panel : ui/panel_houses size=(960,1240)
    Ribbon
      Title
        + TermLabel term=House/Thanks
    Close inactive
    Picture anchor=top pivot=(0.5,1) pos=(0,-110) size=(840,700)
      + UIHouseRender anchorRender=@:RenderToUITargetAnchor
      + RenderToUITargetAnchor anchor=@:UIAnchor settings={renderCameraSize=1.607 anchorPos=(-1.92857,1.607)} overrideRenderTex=(1080,900)
      + UIAnchor
    Words anchor=top pivot=(0.5,1) pos=(60,-830) size=(640,120)
      + Image sprite=ui/card hitTarget=false
      Text anchor=stretch margin=(30,12,30,16)
        + Label style=heading fontSize=32 wrap autoSize hitTarget=false
    Bear anchor=top-left pivot=(0,1) pos=(30,-700) size=(200,260)
      + RigImage clip=cheer hitTarget=false
      + UIUnitInfoIcon figure=@:RigImage clip=cheer
    Rewards anchor=bottom pivot=(0.5,0) pos=(0,182) size=(760,90)
      + UIObjectPool prefab=loot/panel_reward
      + StackLayout spacing=24 align=Center
    Claim : ui/button anchor=bottom pivot=(0.5,0) pos=(0,56) size=(480,116)
      + TermLabel term=House/Gladly label=@Label/Text
