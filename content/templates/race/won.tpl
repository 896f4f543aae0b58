# The prizes won in an event's garden.
Won rect
  + Canvas
  + Raycaster
  + UIWidget
  + EventPrizePanel text=@Panel/Text goals=@Panel/Goals stage=@Panel takeText=@Panel/Take
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : race/garden_panel
    Take : ui/button size=(420,130)
      + ClosePanelButton
      + TermLabel term=Race/Take label=@Label/Text
