# Aunt Truffle opens her purse.
Investor rect
  + Canvas
  + Raycaster
  + UIWidget
  + InvestorRewardClaimView
      rewardInfo=@Panel/Small/Reward claimButton=@Panel/Small/Take
      adRewardInfo=@Panel/Purse/Reward adClaimButton=@Panel/Purse/Take
      gemRewardInfo=@Panel/Trunk/Reward gemClaimButton=@Panel/Trunk/Take
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel_garden size=(900,1140)
    Ribbon
      Title
        + TermLabel term=Investor/Title
    Figure anchor=top pivot=(0.5,1) pos=(-240,-120) size=(320,340)
      + RigImage look=truffle clip=cheer hitTarget=false
    Words anchor=top pivot=(0.5,1) pos=(140,-180) size=(430,220)
      + Label style=body fontSize=33 wrap autoSize hitTarget=false
      + TermLabel term=Investor/Hello
    Small : visitors/investor_offer anchor=bottom pivot=(0.5,0) pos=(0,400)
    Purse : visitors/investor_offer anchor=bottom pivot=(0.5,0) pos=(0,230)
      Take
        + Image sprite=ui/btn_orange
    Trunk : visitors/investor_offer anchor=bottom pivot=(0.5,0) pos=(0,60)
      Take
        + Image sprite=ui/btn_orange
