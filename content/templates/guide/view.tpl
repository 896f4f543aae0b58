# Where the first steps are shown: over everything but urgent messages. Nothing here stops a tap.
Guide rect
  + Canvas sortingOrder=-5
  + CanvasTolCamera cameraDepth=Depth20
  + TutorialView anchorSpeechDialog=@Speech anchorHighlight=@Highlight
  Highlight anchor=stretch
    + Anchor prefab=guide/highlight containerTransform=@
  Speech anchor=stretch
    + UIAnchor prefab=guide/speech
