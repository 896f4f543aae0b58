# The gardens of running events.
Events size=(112,128)
  + LteHudButtons buttonPool=@
  + UIObjectPool prefab=event_garden/hud
  + StackLayout vertical=true spacing=10 align=Top fitHeight=true
