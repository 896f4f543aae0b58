# The player's own row of the leaderboard.
RowSelf : race/row
  + Image sprite=ui/btn_green
  Name
    + Label style=button fontSize=34
  Points
    + Label style=button
  Prizes
    + UIObjectPool prefab=race/prize_icon_self
