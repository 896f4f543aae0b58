# Asks how the player likes the game.
Rate rect
  + Canvas
  + Raycaster
  + UIWidget
  + RateUsView avatarYouInfo=@Panel/Stage/Two avatarPartnerInfo=@Panel/Stage/Four lowRatingButton=@Panel/Answers/Low highRatingButton=@Panel/Answers/High tutorialHand=@Panel/Hearts/Hand stars=(@Panel/Hearts/A,@Panel/Hearts/B,@Panel/Hearts/C,@Panel/Hearts/D,@Panel/Hearts/E)
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel size=(900,0)
    + StackLayout vertical align=Top spacing=26 padding=(50,108,50,72) fitHeight
    Ribbon
      Title
        + TermLabel term=Rate/Title
    Stage : ui/stage size=(800,390)
      Two
        + RigImage look=maple clip=cheer
        + UIUnitInfoIcon figure=@:RigImage
      Four
        + RigImage look=maple clip=cheer
        + UIUnitInfoIcon figure=@:RigImage
      Prop
        + Image sprite=yard/mailbox
    Hearts size=(640,100)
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
    Text size=(740,0)
      + Label style=body fontSize=34 wrap hitTarget=false
      + FitText width=false height
      + TermLabel term=Rate/Text
    Answers size=(780,124)
      Low : ui/button_orange pos=(-196,0) size=(360,124)
        Label
          Text
            + TermLabel term=Rate/Low
      High : ui/button pos=(196,0) size=(360,124)
        + TermLabel term=Rate/High label=@Label/Text
