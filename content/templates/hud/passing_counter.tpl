# For what has no counter of its own: it comes when something flies to it, and leaves again.
Counter : hud/counter
  + CanvasGroup alpha=0 blocksHits=false
  + ResourceView specType=None
  + PassingCounter
  Plus inactive
