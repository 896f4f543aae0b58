# The result of a race.
Result rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIRaceLeaderboardView leaderboardScroller=@Panel/List
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_events size=(1000,1400)
    Ribbon
      Title
        + TermLabel term=Race/Result
    List anchor=stretch margin=(50,130,50,60)
      + VirtualGrid maxPerGroup=1 spacing=(0,10) padding=(10,6,10,6)
      + UIRaceLeaderboardScroller enhancedGrid=@ cellPrefab=race/row cellSelfPrefab=race/row_self
