# The gardens of running events.
Events size=(112,128)
  + LteHudButtons buttonPool=@
  + UIObjectPool prefab=hud/event_garden
  + StackLayout vertical=true spacing=10 align=Top fitHeight=true
