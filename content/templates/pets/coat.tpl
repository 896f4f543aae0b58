# The pet has grown: three coats to choose from.
Coat rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIPetEvolveCeremony uiOptions=({petInfo=@Panel/A/Figure:UIPetInfo selectButton=@Panel/A},{petInfo=@Panel/B/Figure:UIPetInfo selectButton=@Panel/B},{petInfo=@Panel/C/Figure:UIPetInfo selectButton=@Panel/C})
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel size=(980,700)
    Ribbon
      Title
        + TermLabel term=PetEvent/Grown
    Close inactive
    Text anchor=top pivot=(0.5,1) pos=(0,-130) size=(800,60)
      + Label style=heading fontSize=40 autoSize hitTarget=false
      + TermLabel term=PetEvent/Choose
    A : pets/coat_card pos=(-300,-60)
    B : pets/coat_card pos=(0,-60)
    C : pets/coat_card pos=(300,-60)
