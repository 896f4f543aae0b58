Chest : loot/chest
  Body
    Closed
      + Image sprite=chest/closed@teal
    Opened
      + Image sprite=chest/open@teal
