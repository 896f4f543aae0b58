# The daily box falls in and opens when clicked. The player keeps its pieces or swaps them for others.
BoxOpen rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIChallengeGachaOpeningView pressedAnimSpeed=1.7 itemsContainer=@Things itemTitleText=@Title screenButton=@Screen anchorIntroPage=@Box
    itemListPage=@List itemListGapTime=0.08 listPool=@List/Things tapToContinueText=@Hint rerollTimerPanel=@List/Wait rerollTimerText=@List/Wait/Text endTimerText=@List/End rerollButton=@List/Buttons/Again buyButton=@List/Buttons/Take
  + OverlayAudioTriggers
  Screen anchor=center size=(4200,4200)
    + Image color=#00000000
    + UIButton pressScale=1
  Title anchor=center pos=(0,760) size=(900,90)
    + Label style=title fontSize=64 autoSize hitTarget=false
  Box anchor=center pos=(0,-430) size=(460,460)
    + UIAnchor
  Things anchor=center pos=(0,230) size=(900,900)
  List anchor=center pos=(0,160) size=(960,900) inactive
    + UIChestOpeningPage
    Close : ui/close anchor=top-right pos=(-10,260)
      + ClosePanelButton
    Things anchor=stretch margin=(0,330,0,150)
      + GridLayout cellSize=(240,236) spacing=(22,22) columns=3 align=Center
      + UIObjectPool prefab=loot_boxes/entry activeTransform=@
    Buttons anchor=bottom pivot=(0.5,0) pos=(0,120) size=(880,136)
      + StackLayout spacing=40 align=Center
      Again : ui/cost_button_orange size=(420,136)
      Take : ui/cost_button size=(420,136)
    Wait anchor=bottom pivot=(0.5,0) pos=(-230,44) size=(240,56) inactive
      + Image sprite=ui/pill pixelScale=0.8 hitTarget=false
      Text anchor=stretch margin=(16,2,16,8)
        + Label style=label fontSize=28 autoSize hitTarget=false
    End anchor=top pivot=(0.5,0) pos=(0,-310) size=(600,52)
      + Label style=gain fontSize=36 autoSize hitTarget=false
  Hint anchor=center pos=(0,-780) size=(800,70)
    + Label style=gain fontSize=44 autoSize hitTarget=false
    + TermLabel term=LootBox/TapOn label=@:Label
