# The pet has grown: three looks to try on. The player can also draw three others, or choose none.
Coat rect
  + Canvas
  + Raycaster
  + UIWidget
  + Animator controller=evolve
  + AudioTrigger
  + UIPetEvolveCeremony anim=@ confetti=@Panel/Stage/Confetti propView=@Panel/Stage/Props petInfo=@Panel/Stage/Large/Figure:UIPetInfo tierPanel=@Panel/Tiers tierNameOldText=@Panel/Tiers/Old tierNameNewText=@Panel/Tiers/New questionText=@Panel/Text bringsText=@Panel/Brings rerollButton=@Panel/Ways/Others confirmButton=@Panel/Keep skipHatButton=@Panel/Ways/Leave
      uiOptions=({petInfo=@Panel/A/Figure:UIPetInfo selectButton=@Panel/A uiCost=@Panel/A/Cost selectedPanel=@Panel/A/Chosen},{petInfo=@Panel/B/Figure:UIPetInfo selectButton=@Panel/B uiCost=@Panel/B/Cost selectedPanel=@Panel/B/Chosen},{petInfo=@Panel/C/Figure:UIPetInfo selectButton=@Panel/C uiCost=@Panel/C/Cost selectedPanel=@Panel/C/Chosen})
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel_garden size=(980,1360)
    Ribbon
      Title
        + TermLabel term=PetEvent/Grown
    Close inactive
    Tiers anchor=stretch
      Old anchor=top pivot=(1,1) pos=(-40,-100) size=(360,56)
        + Label style=body fontSize=34 align=Right autoSize hitTarget=false
      Arrow anchor=top pivot=(0.5,0.5) pos=(0,-128) size=(52,52) rotation=(0,0,-90)
        + Image sprite=ui/up keepAspect hitTarget=false
      New anchor=top pivot=(0,1) pos=(40,-100) size=(360,56)
        + Label style=heading fontSize=38 align=Left autoSize hitTarget=false
    # The pet on its own meadow, with all that it has been given.
    Stage : pets/meadow anchor=top pivot=(0.5,1) pos=(0,-166) size=(860,416)
      Large
        Figure
          + UIColorOverride m_overrideColor=#FFF6DC m_enableOverrideColor=false
      Confetti anchor=bottom pos=(0,260) size=(10,10)
        + ParticleSystem playOnActivation=false sprites=[effects/scrap@coral, effects/scrap@sun, effects/scrap@teal, effects/scrap@lilac, effects/scrap@berry] burst=46 duration=0.3 life=(1.1,1.8) speed=(420,1050) spread=70 drag=0.7 gravity=(0,-1200) spin=(-420,420) startSize=0.9
    Text anchor=top pivot=(0.5,1) pos=(0,-590) size=(800,60)
      + Label style=heading fontSize=40 autoSize hitTarget=false
    A : pets/coat_card anchor=top pivot=(0.5,1) pos=(-300,-666)
    B : pets/coat_card anchor=top pivot=(0.5,1) pos=(0,-666)
    C : pets/coat_card anchor=top pivot=(0.5,1) pos=(300,-666)
    Brings anchor=top pivot=(0.5,1) pos=(0,-972) size=(860,44)
      + Label style=body fontSize=30 autoSize hitTarget=false
    Keep : ui/cost_button anchor=bottom pivot=(0.5,0) pos=(0,206) size=(440,132)
    Ways anchor=bottom pivot=(0.5,0) pos=(0,52) size=(832,126)
      + StackLayout spacing=32 align=Center
      Others : ui/cost_button_orange size=(400,126)
      Leave : ui/button_orange size=(400,126)
        + TermLabel term=PetEvent/LeaveIt label=@Label/Text
