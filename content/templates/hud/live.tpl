# Opens a drawer with all running events, beside the button.
Live : hud/round_button size=(112,112)
  + HudDrawer button=@:UIButton sheet=@Sheet content=@Sheet/Card anchorAlert=@Alert
  + Image sprite=ui/round@coral
  Icon size=(84,84)
    + Image sprite=hud/calendar
  Alert anchor=top-right pos=(-8,-8) size=(44,44)
    + UIAnchor prefab=hud/badge
  Sheet anchor=top-right pivot=(0,1) pos=(14,20) size=(10,10) inactive
    Outside anchor=center size=(4200,4200)
      + Image color=#00000000
      + UIButton pressScale=1
      + EscapeButton
    Card anchor=top-left pivot=(0,1) size=(470,200)
      + Image sprite=ui/card
      + GridLayout cellSize=(112,112) spacing=(62,66) columns=3 padding=(46,32,46,70) align=TopLeft fitWidth=true fitHeight=true
      Season : season/hud_button
      Pet : pets/hud_button
      Festival : festival/hud
        + FestivalHudButtons offerButtonPool=/Sheet/Card/FestivalOffers:UIObjectPool
      FestivalOffers size=(112,128)
        + UIObjectPool prefab=store/offer_hud_button
        + StackLayout vertical=true spacing=10 align=Top fitHeight=true
      Race : race/hud_button
      School size=(112,112)
        + MergeHudButtonAnchor anchorButton=@
        + UIAnchor prefab=merge/hud_button
      Challenge : challenge/hud_button
      Tower size=(112,112)
        + PetTowerHudButtonAnchor anchorButton=@
        + UIAnchor prefab=pet_tower/hud_button
      Events : event_garden/hud_buttons
      Offers : store/offer_hud_buttons
      Endless size=(112,112)
        + EndlessOfferHudButtonAnchor anchorButton=@
        + UIAnchor prefab=store/endless_hud_button
      Series size=(112,112)
        + DecorSeriesHudButtonAnchor anchorButton=@
        + UIAnchor prefab=store/series_hud_button
      # The last one, since it comes and goes every few minutes and would move the buttons behind it.
      FestivalGuest : hud/live_button
        + FestivalUnitHudButton button=@:UIButton anchorIcon=@Icon
        + Image sprite=ui/round@lilac
        Icon size=(84,84)
          + UIAnchor
          + Image color=#00000000
        Time inactive
        Name
          + TermLabel term=Unit/Baker
