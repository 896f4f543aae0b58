# The curtain between two runs of the game: takes the old one down and opens the first scene again.
Restart
  + RestartHelper
