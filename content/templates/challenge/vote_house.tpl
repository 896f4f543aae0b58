# A room to choose, and afterwards how it was liked.
VoteHouse size=(700,640)
  + Image sprite=ui/panel@sun
  + UIButton pressScale=0.97
  + SelectableAudioTriggers
  + UIChallengeVoteHouseWidget button=@:UIButton houseRndr=@Picture rating=@Hearts
  Picture anchor=center size=(620,516) pos=(0,20)
    + UIHouseRender anchorRender=@:RenderToUITargetAnchor
    + RenderToUITargetAnchor anchor=@:UIAnchor settings={renderCameraSize=1.607 anchorPos=(-1.92857,1.607)} overrideRenderTex=(720,600)
    + UIAnchor
  Hearts anchor=bottom pivot=(0.5,0) pos=(0,22) size=(560,96) inactive
    + Image sprite=ui/pill hitTarget=false
    + UIChallengeInfoRating starRatingPool=@Row:UIObjectPool animDuration=1.1
    Row anchor=stretch
      + StackLayout spacing=14 align=Center
      + UIObjectPool prefab=challenge/heart
