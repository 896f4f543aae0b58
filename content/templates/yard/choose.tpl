# The looks for a place, below the yard so that the preview there is visible.
Choose rect
  + Canvas
  + Raycaster
  + UIWidget
  + DecorSlotSelectView dimBackground=false lootChoiceViews=(@Foot/Panel/Row/One,@Foot/Panel/Row/Two)
  + PanelEntrance panel=@Foot/Panel
  + OverlayAudioTriggers
  # Above the news at the bottom of the screen.
  Foot anchor=stretch
    + UISafeArea
    Panel : ui/panel_houses anchor=bottom pivot=(0.5,0) pos=(0,20) size=(1000,690)
      Ribbon
        Title
          + TermLabel term=Yard/ChooseTitle
      Close inactive
      Row anchor=stretch margin=(40,100,40,50)
        + StackLayout spacing=28 align=Center
        One : yard/look
        Two : yard/look
