# The question whether to quit, after Escape with no panel open.
TapAgain rect
  + Canvas
  + CanvasGroup blocksHits=false
  + UIWidget interactable=false blockRaycasts=false
  + UIOverlay m_id=TapAgain dimBackground=false
  + PanelEntrance panel=@Pill
  Pill anchor=bottom pivot=(0.5,0) pos=(0,300) size=(820,104)
    + Image sprite=ui/pill hitTarget=false
    Text anchor=stretch margin=(40,10,40,16)
      + Label style=number autoSize hitTarget=false
      + TermLabel term=Settings/TapAgainToQuit
