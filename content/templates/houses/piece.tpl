# A small picture of a piece. Floors and wallpapers show a sample and a sign that tells which they are.
Piece anchor=stretch
  + UIHouseDecorInfoIcon thumbnailRndr=@Sample/Picture typeIconPanel=@Kind typeIconRndr=@Kind/Icon showTypeOnlyOnWallOrFloor floorMaxSize=520 wallMaxSize=330
  Sample anchor=stretch
    + RectClip
    Picture anchor=center
      + Image keepAspect hitTarget=false
      + TolAssetSpriteRenderer
  Kind anchor=bottom-left pos=(4,4) size=(52,52) inactive
    + Image sprite=ui/round hitTarget=false
    Icon anchor=stretch margin=(9,8,9,10)
      + Image keepAspect hitTarget=false
      + TolAssetSpriteRenderer
