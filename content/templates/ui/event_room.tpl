# An event's room, the pieces for it, and on a tab of their own its offers. Whoever uses it says what counts the money (Tokens).
EventRoom : ui/panel_events size=(1040,1660)
  Ribbon size=(760,132)
  Time anchor=top-left pivot=(0,1) pos=(70,-96) size=(250,72)
    + Image sprite=ui/pill hitTarget=false
    + UITimer timerText=@Text m_timeFormat=Mixed
    Text anchor=stretch margin=(20,4,20,8)
      + Label style=number fontSize=34 autoSize hitTarget=false
  Tokens anchor=top-right pivot=(1,1) pos=(-70,-96) size=(236,72)
    + Image sprite=ui/pill hitTarget=false
    Number anchor=stretch margin=(54,6,24,10)
      + Label style=number autoSize hitTarget=false
      + UIResourceInfoCount text=@:Label
    Icon anchor=left pos=(-4,0) size=(92,92)
      + Image keepAspect hitTarget=false
  Picture : challenge/picture anchor=top pivot=(0.5,1) pos=(0,-184) scale=(0.84,0.84,1)
  # Replaces the tabs during the last chance to buy something.
  LastChance anchor=top pivot=(0.5,1) pos=(0,-796) size=(900,74) inactive
    + Label style=heading fontSize=38 wrap autoSize hitTarget=false
  More anchor=top pivot=(0.5,1) pos=(0,-786) size=(980,450)
    + UITabWidget m_startIndex=0 widgets=[{toggle=@Tabs/Room widget=@Pages/Room}, {toggle=@Tabs/Offers widget=@Pages/Offers}]
    Tabs anchor=stretch-top pivot=(0.5,1) size=(0,84)
      + StackLayout spacing=14 align=Center
      Room : wardrobe/tab size=(320,84)
        Text
          + TermLabel term=Festival/Room
      Offers : wardrobe/tab size=(320,84)
        Text
          + TermLabel term=Shop/Offers
    Pages anchor=stretch margin=(0,96,0,0)
      Room anchor=stretch
        + UIWidget
        + GridLayout cellSize=(178,336) spacing=(12,14) columns=5 align=Top
        + UIObjectPool prefab=ui/event_piece
      Offers anchor=stretch
        + UIWidget
