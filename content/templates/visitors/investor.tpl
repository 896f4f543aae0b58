# Aunt Truffle, the investor, offers presents.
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
  Panel : ui/panel_garden size=(900,1000)
    Ribbon
      Title
        + TermLabel term=Investor/Title
    Says : ui/speaker anchor=top pivot=(0.5,1) pos=(0,-130) size=(760,280)
      Bear
        + RigImage look=truffle clip=cheer
      Bubble
        Text
          + TermLabel term=Investor/Hello
    Small : visitors/investor_offer anchor=bottom pivot=(0.5,0) pos=(0,400)
    Purse : visitors/investor_offer anchor=bottom pivot=(0.5,0) pos=(0,230)
      Take
        + Image sprite=ui/btn_orange
    Trunk : visitors/investor_offer anchor=bottom pivot=(0.5,0) pos=(0,60)
      Take
        + Image sprite=ui/btn_orange
