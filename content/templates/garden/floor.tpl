# One crop floor. Its origin is the picture's upper left corner.
Floor
  + FloorView selectableObj=@Tap locTop=@Top locBot=@Bottom subView=@:CropFloorSubView initialProps=(@Open/Props/Bows,@Open/Props/Lamps,@Open/Props/Gold) newProps=(@Open/Props/Worth,@Open/Props/Speed,@Open/Props/Hands) placementPoints=(@Open/Ladder,@Open/Crops,@Open/Staff)
  + CropFloorSubView wall=@Wall valance=@Valance openParts=@Open signs=@Open/Beam anchorFloorLocked=@Locked anchorVacant=@Vacant LevelButton=@Open/Beam/Level CropSetView=@Open/Crops nameText=@Open/Beam/Name/Text
  Top px=(1080,0)
  Bottom px=(0,560)
  Wall
    + SpriteRenderer sprite=scenes/floor_back@wallmint sortingLayer=Background
  # Covers the day in the windows.
  Night inactive
    Window1 px=(112,66)
      + SpriteRenderer sprite=floor/night sortingLayer=Background sortingOrder=1
    Window2 px=(644,66)
      + SpriteRenderer sprite=floor/night flipX=true sortingLayer=Background sortingOrder=1
    Window3 px=(760,66)
      + SpriteRenderer sprite=floor/night sortingLayer=Background sortingOrder=1
  Valance
    + SpriteRenderer sprite=floor/valance@coral sortingLayer=Background sortingOrder=6
  Tap px=(540,280)
    + BoxCollider size=(3.857,2)
    + SelectableObject
  Lantern px=(706,40) scale=0.9
    + SpriteRenderer sprite=props/lantern sortingLayer=Background sortingOrder=4
    + Animator controller=sway
    + AnimRandomCycleOffset
    Night inactive px=(0,118) scale=2
      + SpriteRenderer sprite=effects/glow sortingLayer=Background sortingOrder=3
  Hanging px=(380,40) scale=0.86
    + SpriteRenderer sprite=props/hanging sortingLayer=Background sortingOrder=4
    + Animator controller=sway
    + AnimRandomCycleOffset
  Locked px=(0,0)
    + Anchor prefab=garden/floor_locked
  Vacant px=(0,0)
    + Anchor prefab=garden/vacant
  Open
    Ladder px=(92,440)
      + PlacementPt
    # Where gardeners stand when the game begins.
    Staff
      + PlacementStaffSet staffSpawnPoints=(@Staff1,@Staff2,@Staff3,@Staff4,@Staff5)
      Staff1 px=(300,505)
        + PlacementPt
      Staff2 px=(410,505)
        + PlacementPt
      Staff3 px=(520,505)
        + PlacementPt
      Staff4 px=(630,505)
        + PlacementPt
      Staff5 px=(740,505)
        + PlacementPt
    Crops
      + PlacementCropSet crops=(@Crop1,@Crop2,@Crop3,@Crop4,@Crop5)
      + CropSetView cropViewPrefab=garden/crop
      Crop1 px=(250,452)
        + PlacementCrop
      Crop2 px=(426,452)
        + PlacementCrop
      Crop3 px=(602,452)
        + PlacementCrop
      Crop4 px=(778,452)
        + PlacementCrop
      Crop5 px=(954,452)
        + PlacementCrop
    # Decorations for higher levels: bows, then lamps, then gold.
    Props
      Bows
        + PropView
        Bows0 px=(250,374)
          + SpriteRenderer sprite=props/bow sortingOrder=13
        Bows1 px=(426,374)
          + SpriteRenderer sprite=props/bow sortingOrder=13
        Bows2 px=(602,374)
          + SpriteRenderer sprite=props/bow sortingOrder=13
        Bows3 px=(778,374)
          + SpriteRenderer sprite=props/bow sortingOrder=13
        Bows4 px=(954,374)
          + SpriteRenderer sprite=props/bow sortingOrder=13
      Lamps
        + PropView
        Lamps0 px=(338,458)
          + SpriteRenderer sprite=props/lamp sortingOrder=12
        Lamps1 px=(514,458)
          + SpriteRenderer sprite=props/lamp sortingOrder=12
        Lamps2 px=(690,458)
          + SpriteRenderer sprite=props/lamp sortingOrder=12
        Lamps3 px=(866,458)
          + SpriteRenderer sprite=props/lamp sortingOrder=12
      Gold
        + PropView
        Gold0 px=(250,452)
          + SpriteRenderer sprite=props/planter_gold sortingOrder=12
        Gold1 px=(426,452)
          + SpriteRenderer sprite=props/planter_gold sortingOrder=12
        Gold2 px=(602,452)
          + SpriteRenderer sprite=props/planter_gold sortingOrder=12
        Gold3 px=(778,452)
          + SpriteRenderer sprite=props/planter_gold sortingOrder=12
        Gold4 px=(954,452)
          + SpriteRenderer sprite=props/planter_gold sortingOrder=12
      # The objects of bought perks hang from the valance, in front of the windows.
      Worth
        + PropView
        Sun px=(216,58)
          + SpriteRenderer sprite=props/suncatcher sortingLayer=Background sortingOrder=4
      Speed
        + PropView
        Basket px=(544,58)
          + SpriteRenderer sprite=props/toolbasket sortingLayer=Background sortingOrder=4
      Hands
        + PropView
        Hat px=(870,58)
          + SpriteRenderer sprite=props/hatpeg sortingLayer=Background sortingOrder=4
    Beam rect px=(540,536) scale=0.00357143 size=(1080,64)
      + Canvas mode=World sortingLayer=Foreground
      + CanvasGroup
      Name anchor=left pivot=(0,0.5) pos=(164,0) size=(300,54)
        + Image sprite=ui/tag hitTarget=false
        + StackLayout align=Center padding=(22,4,22,8) fitWidth
        Text size=(256,42)
          + Label style=sign autoSize hitTarget=false
          + FitText maxWidth=332
      # Beside the column of round HUD buttons, behind which floors scroll past.
      Level : garden/level_button anchor=right pivot=(1,0.5) pos=(-146,0)
