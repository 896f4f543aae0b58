# A room to vote for, and then its rating.
VoteHouse size=(730,620)
  + Image sprite=ui/panel@sun
  + UIButton pressScale=0.97 buttonText=@Choose/Text
  + SelectableAudioTriggers
  + UIChallengeVoteHouseWidget button=@:UIButton houseRndr=@Picture rating=@Hearts
  Picture anchor=center size=(664,553) pos=(0,2)
    + UIHouseRender anchorRender=@:RenderToUITargetAnchor
    + RenderToUITargetAnchor anchor=@:UIAnchor settings={renderCameraSize=1.607 anchorPos=(-1.92857,1.607)} overrideRenderTex=(720,600)
    + UIAnchor
  Choose anchor=bottom pivot=(0.5,0) pos=(0,-26) size=(380,92)
    + Image sprite=ui/btn_green pixelScale=0.8 hitTarget=false
    Text anchor=stretch margin=(24,4,24,16)
      + Label style=button fontSize=38 autoSize hitTarget=false
      + TermLabel term=Challenge/MoveIn
  Hearts anchor=bottom pivot=(0.5,0) pos=(0,-20) size=(560,96) inactive
    + Image sprite=ui/pill hitTarget=false
    + UIChallengeInfoRating starRatingPool=@Row:UIObjectPool animDuration=1.1
    Row anchor=stretch
      + StackLayout spacing=14 align=Center
      + UIObjectPool prefab=challenge/heart
