# The player's own line.
RowSelf : race/row
  + Image sprite=ui/btn_green
  Name
    + Label style=button fontSize=34
