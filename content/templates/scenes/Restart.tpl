# Restarts the game within the program: destroys the old one and loads the first scene again.
Restart
  + RestartHelper
