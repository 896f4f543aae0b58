# A wish: the room as it could be, who asks, and in which words.
Wish size=(1020,486)
  + Image sprite=ui/panel@lilac
  + UIHouseSelectWidget houseRndr=@Picture:UIHouseRender unitIcon=@Bear:UIUnitInfoIcon descText=@Words selectButton=@Choose
  Picture anchor=left pivot=(0,0.5) pos=(40,4) size=(468,390)
    + UIHouseRender anchorRender=@:RenderToUITargetAnchor
    + RenderToUITargetAnchor anchor=@:UIAnchor settings={renderCameraSize=1.607} overrideRenderTex=(720,600)
    + UIAnchor
  Bear anchor=right pivot=(1,0) pos=(-24,-60) size=(200,260)
    + RigImage hitTarget=false flipX=true
    + UIUnitInfoIcon figure=@:RigImage
  Words anchor=top-right pivot=(1,1) pos=(-44,-44) size=(440,160)
    + Label style=body fontSize=34 wrap hitTarget=false
  Choose : ui/button anchor=bottom-right pivot=(1,0) pos=(-236,50) size=(264,108)
    + TermLabel term=House/Choose label=@Label/Text
