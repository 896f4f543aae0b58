# A prize in the player's own, coloured row.
PrizeSelf : race/prize_icon
  Count
    + Label style=label
