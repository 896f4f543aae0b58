# The game itself: garden, yard and houses with what drives them.
Main
  + CoreGameManager gardenGameView=@Garden
  Garden : garden/game
