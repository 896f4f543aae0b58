Chest : loot/chest
