# How does the player like it here?
Rate rect
  + Canvas
  + Raycaster
  + UIWidget
  + RateUsView avatarYouInfo=@Panel/You avatarPartnerInfo=@Panel/Partner lowRatingButton=@Panel/Low highRatingButton=@Panel/High tutorialHand=@Panel/Hearts/Hand stars=(@Panel/Hearts/A,@Panel/Hearts/B,@Panel/Hearts/C,@Panel/Hearts/D,@Panel/Hearts/E)
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel size=(880,940)
    Ribbon
      Title
        + TermLabel term=Rate/Title
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
    You anchor=top pivot=(0.5,1) pos=(-130,-130) size=(280,320)
      + RigImage look=maple hitTarget=false
      + UIUnitInfoIcon figure=@:RigImage
    Partner anchor=top pivot=(0.5,1) pos=(130,-130) size=(280,320)
      + RigImage look=maple hitTarget=false
      + UIUnitInfoIcon figure=@:RigImage
    Hearts anchor=top pivot=(0.5,1) pos=(0,-466) size=(640,100)
      A pos=(-240,0) size=(96,96)
        + Image sprite=hud/heart
        + UIButton
      B pos=(-120,0) size=(96,96)
        + Image sprite=hud/heart
        + UIButton
      C pos=(0,0) size=(96,96)
        + Image sprite=hud/heart
        + UIButton
      D pos=(120,0) size=(96,96)
        + Image sprite=hud/heart
        + UIButton
      E pos=(240,0) size=(96,96)
        + Image sprite=hud/heart
        + UIButton
      Hand pos=(320,-20) size=(96,96)
        + Image sprite=guide/hand keepAspect hitTarget=false
    Text anchor=top pivot=(0.5,1) pos=(0,-590) size=(740,110)
      + Label style=body fontSize=34 wrap hitTarget=false
      + TermLabel term=Rate/Text
    Low : ui/button_orange anchor=bottom pivot=(0.5,0) pos=(-190,64) size=(350,124)
      Label
        Text
          + TermLabel term=Rate/Low
    High : ui/button anchor=bottom pivot=(0.5,0) pos=(190,64) size=(350,124)
      + TermLabel term=Rate/High label=@Label/Text
