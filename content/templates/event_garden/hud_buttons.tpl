# The buttons of all running events with a garden.
Events size=(112,128)
  + LteHudButtons buttonPool=@
  + UIObjectPool prefab=event_garden/hud
  + StackLayout vertical=true spacing=10 align=Top fitHeight=true
