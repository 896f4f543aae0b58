# A prize on the player's own, coloured line.
PrizeSelf : race/prize_icon
  Count
    + Label style=label
