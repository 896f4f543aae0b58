# Opens the endless offer.
Endless : hud/live_button
  + EndlessOfferHudButton button=@:UIButton timerText=@Time/Text anchorAlert=@Alert
  + Image sprite=ui/round@lilac
  Icon size=(86,86)
    + Image sprite=hud/steps
  Name
    + TermLabel term=Live/Presents
