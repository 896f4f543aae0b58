# The rewards from several boxes.
Results rect
  + Canvas
  + Raycaster
  + UIWidget
  + LootBoxResultsView scroller=@Panel:LootScroller
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers onOpen={playEvent=chest_open}
  Panel : ui/panel_prizes size=(940,1300)
    + LootScroller enhancedGrid=@List cellPrefab=loot_boxes/entry_cell
    Ribbon
      Title
        + TermLabel term=LootBox/Results
    List anchor=stretch margin=(70,130,70,210)
      + TolEnhancedGrid spacing=(24,24)
    Take : ui/button anchor=bottom pivot=(0.5,0) pos=(0,62) size=(460,132)
      + ClosePanelButton
      + TermLabel term=Button/ClaimAll label=@Label/Text
