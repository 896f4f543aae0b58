# The way to the festival.
Festival size=(112,112)
  + FestivalHudButtons anchorButton=@
  + UIAnchor prefab=festival/hud_button
