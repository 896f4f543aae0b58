Highlight anchor=stretch
  + UIWidget interactable=false blockRaycasts=false
  + UIObjectPool prefab=guide/spot
  + TutorialHighlightWidget highlightPool=@
