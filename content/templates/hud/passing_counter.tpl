# For resources without a counter of their own: it appears when a reward flies to it, and then disappears.
Counter : hud/counter
  + CanvasGroup alpha=0 blocksHits=false
  + ResourceView specType=None
  + PassingCounter
  Plus inactive
