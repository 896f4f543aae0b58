# The pet has grown: three looks to try on, three others, or none.
Coat rect
  + Canvas
  + Raycaster
  + UIWidget
  + Animator controller=evolve
  + AudioTrigger
  + UIPetEvolveCeremony anim=@ petInfo=@Panel/Stage/Large/Figure:UIPetInfo tierNameOldText=@Panel/Old tierNameNewText=@Panel/New questionText=@Panel/Text bringsText=@Panel/Brings rerollButton=@Panel/Others confirmButton=@Panel/Keep skipHatButton=@Panel/Leave
      uiOptions=({petInfo=@Panel/A/Figure:UIPetInfo selectButton=@Panel/A uiCost=@Panel/A/Cost selectedPanel=@Panel/A/Chosen},{petInfo=@Panel/B/Figure:UIPetInfo selectButton=@Panel/B uiCost=@Panel/B/Cost selectedPanel=@Panel/B/Chosen},{petInfo=@Panel/C/Figure:UIPetInfo selectButton=@Panel/C uiCost=@Panel/C/Cost selectedPanel=@Panel/C/Chosen})
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel_garden size=(980,1360)
    Ribbon
      Title
        + TermLabel term=PetEvent/Grown
    Close inactive
    Old anchor=top pivot=(1,1) pos=(-40,-100) size=(360,56)
      + Label style=body fontSize=34 align=Right autoSize hitTarget=false
    Arrow anchor=top pivot=(0.5,0.5) pos=(0,-128) size=(52,52) rotation=(0,0,-90)
      + Image sprite=ui/up keepAspect hitTarget=false
    New anchor=top pivot=(0,1) pos=(40,-100) size=(360,56)
      + Label style=heading fontSize=38 align=Left autoSize hitTarget=false
    Stage anchor=top pivot=(0.5,1) pos=(0,-170) size=(860,400)
      Rays size=(460,400) pos=(0,20)
        + Image sprite=ui/rays color=#FFFFFF80 keepAspect hitTarget=false
      Cushion anchor=bottom pivot=(0.5,0) pos=(0,10) size=(430,117)
        + Image sprite=pets/cushion hitTarget=false
      Large anchor=bottom pivot=(0.5,0) pos=(0,66) size=(300,260) scale=(2.4,2.4,1)
        Figure anchor=bottom pivot=(0.5,0) size=(300,260)
          + RigImage look=bristle hitTarget=false
          + UIColorOverride m_overrideColor=#FFF6DC m_enableOverrideColor=false
          + UIPetInfoIcon figure=@:RigImage
    Text anchor=top pivot=(0.5,1) pos=(0,-590) size=(800,60)
      + Label style=heading fontSize=40 autoSize hitTarget=false
    A : pets/coat_card anchor=top pivot=(0.5,1) pos=(-300,-666)
    B : pets/coat_card anchor=top pivot=(0.5,1) pos=(0,-666)
    C : pets/coat_card anchor=top pivot=(0.5,1) pos=(300,-666)
    Brings anchor=top pivot=(0.5,1) pos=(0,-972) size=(860,44)
      + Label style=body fontSize=30 autoSize hitTarget=false
    Keep : ui/cost_button anchor=bottom pivot=(0.5,0) pos=(0,206) size=(440,132)
    Others : ui/cost_button_orange anchor=bottom pivot=(1,0) pos=(-16,52) size=(400,126)
    Leave : ui/button_orange anchor=bottom pivot=(0,0) pos=(16,52) size=(400,126)
      + TermLabel term=PetEvent/LeaveIt label=@Label/Text
