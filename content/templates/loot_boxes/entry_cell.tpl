Cell : loot_boxes/entry
  + EnhancedGridButtonCell cellSize=(240,236)
