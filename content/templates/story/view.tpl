# Where stories are told: over the game's buttons, under the panels.
Story rect
  + Canvas sortingOrder=-10
  + CanvasTolCamera cameraDepth=Depth10
  + StoryView anchorStorySpeechDialog=@Speech
  Speech anchor=stretch
    + UIAnchor prefab=story/speech
