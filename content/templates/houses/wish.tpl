# A wish to choose: a preview of the room, the bear who asks, what it says, and the reward.
Wish size=(1020,486)
  + Image sprite=ui/panel@lilac
  + UIHouseSelectWidget houseRndr=@Picture:UIHouseRender unitIcon=@Bear:UIUnitInfoIcon descText=@Words selectButton=@Choose rewardPool=@Rewards:UIObjectPool
  Picture anchor=left pivot=(0,0.5) pos=(46,4) size=(470,392)
    + UIHouseRender anchorRender=@:RenderToUITargetAnchor
    + RenderToUITargetAnchor anchor=@:UIAnchor settings={renderCameraSize=1.607 anchorPos=(-1.92857,1.607)} overrideRenderTex=(720,600)
    + UIAnchor
  Words anchor=top-right pivot=(1,1) pos=(-48,-44) size=(424,140)
    + Label style=body fontSize=33 wrap hitTarget=false
  Bear anchor=bottom-right pivot=(1,0) pos=(-40,50) size=(180,236)
    + RigImage hitTarget=false flipX=true
    + UIUnitInfoIcon figure=@:RigImage
  Rewards anchor=bottom-right pivot=(1,0) pos=(-232,166) size=(238,60)
    + UIObjectPool prefab=merge/leaves
    + StackLayout spacing=10 align=Center
  Choose : ui/button anchor=bottom-right pivot=(1,0) pos=(-232,50) size=(238,104)
    + TermLabel term=House/Choose label=@Label/Text
