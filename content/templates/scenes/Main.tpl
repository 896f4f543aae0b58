# The game itself: garden, yard and houses with what drives them.
Main
  + CoreGameManager gardenGameView=@Garden houseGameView=@Houses
  Garden : garden/game
  Houses : house/game
