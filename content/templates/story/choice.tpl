# A question from a story, with two answers.
Choice rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIOverlayWidgetResourceViews anchorResourceViewList=@Purse
  + StoryChoiceOverlay emotions=@Panel/Figure/Mood title=@Panel/Ribbon/Title textTyper=@Panel/Words/Question iconAnchor=@Panel/Figure optionA=@Panel/A optionB=@Panel/B
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  # An answer may cost something.
  Purse anchor=stretch
    + UIAnchor prefab=hud/purse_home
  Panel : ui/panel_garden size=(880,940)
    Close inactive
    Stage : ui/stage anchor=top pivot=(0.5,1) pos=(0,-96) size=(780,390)
    Figure anchor=top pivot=(0.5,1) pos=(0,-134) size=(290,320)
      + UIAnchor prefab=story/figure containerTransform=@Place
      Place anchor=stretch
      Mood : story/moods anchor=top-right pos=(70,-10) size=(130,130)
    Words anchor=top pivot=(0.5,1) pos=(0,-512) size=(740,190)
      + Image sprite=ui/card hitTarget=false
      Tail anchor=top pivot=(0.5,1) pos=(0,-11) size=(56,44) scale=(1,-1,1)
        + Image sprite=ui/tail hitTarget=false
      Question anchor=stretch margin=(34,18,34,22)
        + Label style=body fontSize=38 wrap autoSize hitTarget=false
        + Typewriter delay=0.028
    A : ui/cost_button anchor=bottom pivot=(1,0) pos=(-18,64) size=(350,132)
    B : ui/cost_button_orange anchor=bottom pivot=(0,0) pos=(18,64) size=(350,132)
