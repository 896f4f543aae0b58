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
  Panel : ui/panel_garden size=(900,0)
    + StackLayout vertical align=Top spacing=20 padding=(40,130,40,70) fitHeight
    Ribbon
      Title
        + TermLabel term=Investor/Title
    Says : ui/speaker size=(760,280)
      Bear
        + RigImage look=truffle clip=cheer
      Bubble
        Text
          + TermLabel term=Investor/Hello
    Small : visitors/investor_offer
    Purse : visitors/investor_offer
      Take
        + Image sprite=ui/btn_orange
    Trunk : visitors/investor_offer
      Take
        + Image sprite=ui/btn_orange
