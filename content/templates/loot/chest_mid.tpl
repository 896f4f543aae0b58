Chest : loot/chest
  Body
    Closed
      + Image sprite=chest/closed@coral
    Opened
      + Image sprite=chest/open@coral
