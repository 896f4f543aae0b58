# Between two yards.
YardPrestige
  + YardPrestigeGameManager
