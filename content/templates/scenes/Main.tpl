Garden : garden/game
