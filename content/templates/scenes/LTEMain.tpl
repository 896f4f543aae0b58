# The garden of an event. The garden at home is paused.
LTEMain
  + CoreGameManager gardenGameView=@Garden
  Garden : event_garden/game
