# The game itself: garden, yard and houses with their controllers.
Main
  + CoreGameManager gardenGameView=@Garden yardGameView=@Yard houseGameView=@Houses
  Garden : garden/game
  Yard : yard/game
  Houses : houses/game
