# The room of the daily challenge: the theme above, the box below, and the button that submits it.
Room anchor=stretch
  + UIChallengeDesignView houseCategory=Event challengeInfo=@Task timerText=@Task/Time/Text closeButton=@Task/Close submitButton=@Task/HandIn sendButton=@Send/Panel/Yes notYetButton=@Send/Panel/Close scroller=@Sheet/Box scrollerWidget=@Sheet anchorDecorEditWidget=@Edit anchorDecorEditRect=@Frame anchorDecorBuyWidget=@Buy submitPanel=@Send submitRender=@Send/Panel/Picture
  Frame anchor=stretch
    + UIAnchor prefab=houses/edit_frame
  Task anchor=top pivot=(0.5,1) pos=(0,-146) size=(1040,184)
    + Image sprite=ui/card
    + UIChallengeInfoList infoList=(@Prompt:UIChallengeInfo,@Needs:UIChallengeInfo)
    Prompt anchor=top-left pivot=(0,1) pos=(36,-20) size=(640,70)
      + UIChallengeInfoPrompt promptText=@:Label
      + Label style=strong fontSize=31 align=TopLeft wrap hitTarget=false
    Needs anchor=bottom-left pivot=(0,0) pos=(36,12) size=(600,70)
      + UIChallengeInfoRequirements requireDecorPool=@Tag:UIObjectPool requireText=@Text
      Tag anchor=left pivot=(0,0.5) size=(160,52)
        + UIObjectPool prefab=houses/tag
      Text anchor=stretch margin=(170,0,0,0)
        + Label style=body fontSize=27 align=Left autoSize hitTarget=false
    Time anchor=bottom pivot=(0.5,1) pos=(0,6) size=(230,48)
      + Image sprite=ui/pill pixelScale=0.7 hitTarget=false
      Text anchor=stretch margin=(16,2,16,7)
        + Label style=label fontSize=26 autoSize hitTarget=false
    HandIn : ui/button anchor=right pivot=(1,0.5) pos=(-70,0) size=(290,116)
      + TermLabel term=Challenge/HandIn label=@Label/Text
    Close : ui/close anchor=top-right pos=(-10,-8) size=(76,76)
      + EscapeButton
  Sheet : houses/sheet
    + UIWidget
    + TallerBesideRoom by=250
    Filters anchor=top-right pivot=(1,0.5) pos=(-40,-10) size=(600,88)
      + UIAnchor prefab=houses/filters
    Box anchor=stretch margin=(40,70,40,52)
      + UIChallengeDecorScroller enhancedGrid=@ decorCellPrefab=houses/stock_cell decorCellWithCostPrefab=challenge/sold_cell gachaPrefab=challenge/box_cell petCellPrefab=houses/pet_cell headerPrefab=houses/list_header emptyPrefab=houses/list_empty anchorFilterView=/Sheet/Filters:UIAnchor cellDelay=0.02
      + TolEnhancedGrid spacing=(14,14) padding=(6,8,6,20)
  Edit anchor=stretch
    + UIAnchor prefab=houses/edit
  Buy anchor=stretch
    + UIAnchor prefab=houses/buy
  Send anchor=stretch inactive
    Shade anchor=stretch margin=(-6000,-400,-6000,-400)
      + Fill color=#2E123899
    Panel : ui/panel_houses size=(980,1120) pos=(0,40)
      Ribbon
        Title
          + TermLabel term=Challenge/HandIn
      Close
        + EscapeButton
      Picture : challenge/picture anchor=top pivot=(0.5,1) pos=(0,-116)
      Text anchor=top pivot=(0.5,1) pos=(0,-846) size=(820,60)
        + Label style=heading fontSize=38 autoSize hitTarget=false
        + TermLabel term=Challenge/SendIt
      Yes : ui/button anchor=bottom pivot=(0.5,0) pos=(0,62) size=(440,130)
        + TermLabel term=Challenge/HandIn label=@Label/Text
