# Holds the festival's button while there is a festival.
Festival size=(112,112)
  + FestivalHudButtons anchorButton=@
  + UIAnchor prefab=festival/hud_button
