# The tutorial's layer: over everything except urgent messages. It never blocks clicks.
Guide rect
  + Canvas sortingOrder=-5
  + CanvasTolCamera cameraDepth=Depth20
  + TutorialView anchorSpeechDialog=@Speech anchorHighlight=@Highlight
  Highlight anchor=stretch
    + Anchor prefab=guide/highlight containerTransform=@
  Speech anchor=stretch
    + UIAnchor prefab=guide/speech
