Languages rect
  + Canvas
  + Raycaster
  + UIWidget
  + UILanguageSelectView scroller=@Panel/List
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel size=(860,1060)
    Ribbon
      Title
        + TermLabel term=Languages/Title
    List anchor=stretch margin=(50,130,50,60)
      + VirtualGrid spacing=(24,24) padding=(6,10,6,10)
      + UILanguageSelectScroller enhancedGrid=@ cellPrefab=settings/language
