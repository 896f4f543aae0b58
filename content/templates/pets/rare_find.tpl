# Shown for a crate with more biscuits than usual.
Find rect
  + Canvas
  + Raycaster
  + UIWidget
  + PetBalloonRareFindDialog CurrentAmountLabel=@Panel/Text AnchorResourceList=@Panel/Have TakeButton=@Panel/Take AdsButton=@Panel/Tea GemsButton=@Panel/Gems
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel_garden size=(820,980)
    Ribbon
      Title
        + TermLabel term=PetEvent/RareFind
    Have anchor=top-left pivot=(0,1) pos=(56,-96) size=(300,72)
      + UIAnchor prefab=hud/gems
    Rays anchor=top pivot=(0.5,1) pos=(0,-96) size=(360,320)
      + Image sprite=ui/rays color=#FFFFFFA0 keepAspect hitTarget=false
    Crate anchor=top pivot=(0.5,1) pos=(0,-136) size=(270,250)
      + Image sprite=pets/crate keepAspect hitTarget=false
    Text anchor=top pivot=(0.5,1) pos=(0,-410) size=(700,60)
      + Label style=heading fontSize=38 autoSize hitTarget=false
    Take : ui/cost_button anchor=bottom pivot=(0.5,0) pos=(0,330) size=(520,108)
    Tea : ui/cost_button_orange anchor=bottom pivot=(0.5,0) pos=(0,194) size=(520,126)
    Gems : ui/cost_button_orange anchor=bottom pivot=(0.5,0) pos=(0,56) size=(520,126)
