# A question from a story, with two answers.
Choice rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIOverlayWidgetResourceViews anchorResourceViewList=@Purse
  + StoryChoiceOverlay emotions=@Panel/Figure/Mood title=@Panel/Ribbon/Title textTyper=@Panel/Question iconAnchor=@Panel/Figure optionA=@Panel/A optionB=@Panel/B
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  # An answer may cost something.
  Purse anchor=stretch
    + UIAnchor prefab=story/purse
  Panel : ui/panel_garden size=(880,900)
    Close inactive
    Figure anchor=top pivot=(0.5,1) pos=(0,-130) size=(300,330)
      + UIAnchor prefab=story/figure containerTransform=@Place
      Place anchor=stretch
      Mood : story/moods anchor=top-right pos=(70,-10) size=(130,130)
    Question anchor=stretch margin=(90,470,90,200)
      + Label style=body fontSize=38 wrap hitTarget=false
      + Typewriter delay=0.028
    A : ui/cost_button anchor=bottom pivot=(1,0) pos=(-18,64) size=(350,132)
    B : ui/cost_button_orange anchor=bottom pivot=(0,0) pos=(18,64) size=(350,132)
