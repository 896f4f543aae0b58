# What the bears earned while the player was away, with the bears around the chest.
Away rect
  + Canvas
  + Raycaster
  + UIWidget
  + AfkRewardsClaimView rewardInfo=@Panel/Prizes/Gold honeyInfo=@Panel/Prizes/Honey progressBar=@Panel/Filled/Bar claimTimeText=@Panel/Time maxTimeText=@Panel/Filled/Most
      claimButton=@Panel/Others/Plain adClaimButton=@Panel/Tea gemClaimButton=@Panel/Others/Polished
  + PanelEntrance panel=@Panel
  + GreatMoment sound=coin_many prizes=(@Panel/Prizes) last=(@Panel/Tea,@Panel/Others)
  + OverlayAudioTriggers
  Rays size=(1700,1700)
    + Image sprite=ui/rays hitTarget=false
    + Spin degreesPerSec=6
    + AspectRatioScaler m_scaleMode=Expand m_refScreenSize=(1440,1920)
  Panel : ui/panel_garden size=(940,0)
    + StackLayout vertical align=Top spacing=20 padding=(40,100,40,70) fitHeight
    Ribbon size=(700,132)
      Title
        + TermLabel term=Afk/Title
    Stage : ui/stage size=(860,420)
      Prop anchor=(0.3,0.1,0.7,0.9)
        + Image sprite=chest/open
        + AnimSimple loop duration=2.2 animateScale scale="0:1 0.5:1.03 1:1"
      One
        + RigImage look=maple clip=cheer
      Two
        + RigImage look=juniper clip=cheer
      Four
        + RigImage look=clover clip=cheer
      Five
        + RigImage look=hazel clip=cheer
    Prizes size=(820,116)
      + StackLayout spacing=24 align=Center
      Gold : away/prize
      Honey : away/prize
    Time size=(800,0)
      + Label style=body fontSize=32 wrap hitTarget=false
      + FitText width=false height
    # How full the chest is, and what it can hold.
    Filled size=(780,46)
      + StackLayout spacing=14 align=Center
      Bar size=(560,46)
        + Image sprite=ui/bar_frame pixelScale=0.9 hitTarget=false
        + UIFillBarMulti fillBarData=[{imageFill=@Fill maxValue=1}]
        Fill anchor=stretch margin=(7,7,7,8)
          + Image sprite=ui/bar_fill pixelScale=0.9 fillDirection=Right hitTarget=false
      Most size=(200,42)
        + Label style=heading fontSize=32 autoSize align=Left hitTarget=false
    Tea : ui/cost_button_orange size=(640,148)
    Others size=(800,120)
      + StackLayout spacing=24 align=Center
      Plain : ui/cost_button size=(380,116)
      Polished : ui/cost_button_orange size=(380,116)
