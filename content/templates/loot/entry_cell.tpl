Cell : loot/entry
  + EnhancedGridButtonCell cellSize=(240,236)
