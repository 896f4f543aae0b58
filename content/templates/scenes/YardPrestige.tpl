# Replaces the yard with the next one, behind the loading screen.
YardPrestige
  + YardPrestigeGameManager
