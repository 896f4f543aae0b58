Chest : loot/chest
  Body
    Closed
      + Image sprite=chest/closed@plum
    Opened
      + Image sprite=chest/open@plum
