# The garden of an event. The one at home waits.
LTEMain
  + CoreGameManager gardenGameView=@Garden
  Garden : event_garden/game
