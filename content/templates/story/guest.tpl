# What a story's guest waits for: the levels of certain crops; then a bubble that can be clicked.
StoryGuest
  + UnitViewStoryReqWidget cropsLvlReq=@Crops cropsLvlReqText=@Crops/Count alertAnchor=@Ready
  Crops rect size=(210,70) pivot=(0.5,0) scale=0.0045
    + Canvas mode=World sortingLayer=Foreground sortingOrder=2
    + Image sprite=ui/pill pixelScale=0.7 hitTarget=false
    Sprout anchor=left pos=(10,6) size=(66,66)
      + Image sprite=items/sprout keepAspect hitTarget=false
    Count anchor=stretch margin=(72,6,16,10)
      + Label style=number fontSize=30 autoSize hitTarget=false
  Ready : garden/bubble
