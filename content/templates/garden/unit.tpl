# Any bear, guest or animal: the rules choose its look.
Unit
  + SortingGroup sortingOrder=20
  + UnitView sortingGroup=@:SortingGroup seeker=@:Seeker sortingGroups=(@:SortingGroup) locIcon=@Icon locCarried=@Carried UnitSprite=@Figure
  + Seeker
  Figure scale=0.7
    + RigRenderer look=maple
    + UnitSprite anim=@:RigRenderer selectableObj=@:SelectableObject
    + BoxCollider size=(0.8,1.2) offset=(0,0.6)
    + SelectableObject
  Carried pos=(0.24,0.39) scale=0.36
  Icon pos=(0,0.92)
