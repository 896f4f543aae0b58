# Holds an object while it is rendered for a panel.
Stage
  + RenderToUISource renderCam=@Camera toRenderAnchor=@Camera/Place renderSorting=@Camera/Place
  Camera
    + Camera depth=-10 clears=true clearColor=(0,0,0,0)
    Place
      + SortingGroup
      + Anchor containerTransform=@
