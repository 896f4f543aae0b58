# Replaces the garden with the next one, behind the loading screen.
Renovating
  + RenovationGameManager
