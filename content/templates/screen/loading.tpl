# The loading screen: hills, the game's name, a walking bear, and the progress.
Loading rect
  + Canvas sortingLayer=UI_Mid
  + CanvasGroup
  + UILoadingScreen loadingText=@Foot/Text loadingPercentText=@Foot/Bar/Percent bundleVersionText=@Foot/Version playerIdText=@Foot/Player bar=@Foot/Bar/Fill
  View : screen/view
  Foot anchor=bottom pivot=(0.5,0) pos=(0,60) size=(760,200)
    Text anchor=top pos=(0,-20) size=(760,50)
      + Label style=heading autoSize hitTarget=false
      + UILoadingText text=@ defaultText=Loading/UI transitionTime=0.4
    Bar anchor=bottom pivot=(0.5,0) pos=(0,60) size=(640,52)
      + Image sprite=ui/bar_frame hitTarget=false
      Fill anchor=stretch margin=(8,8,8,9)
        + Image sprite=ui/bar_fill fillDirection=Right fillAmount=0 hitTarget=false
      Percent anchor=stretch
        + Label style=label hitTarget=false
    Version anchor=bottom pivot=(1,0) pos=(-12,-18) size=(360,34)
      + Label style=small align=Right hitTarget=false
    Player anchor=bottom pivot=(0,0) pos=(12,-18) size=(360,34)
      + Label style=small align=Left hitTarget=false
