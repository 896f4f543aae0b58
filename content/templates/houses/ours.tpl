# The player's own rooms: the room's name, the box with spare pieces, and the controls for the selected piece.
Ours anchor=stretch
  + UIHouseOursView houseCategory=Ours roomSelectView=@Sheet/Room scroller=@Sheet/Box scrollerWidget=@Sheet anchorEditWidget=@Edit anchorEditRect=@Frame anchorRoomTransition=@Curtain
  Frame anchor=stretch
    + UIAnchor prefab=houses/edit_frame
  # Shows two rows and the top of the third; the rest of the screen is for the room.
  Sheet : houses/sheet size=(0,596)
    + UIWidget
    + TallerBesideRoom by=290
    Box anchor=stretch margin=(40,84,40,52)
      + UIHouseOursDecorScroller enhancedGrid=@ decorCellPrefab=houses/stock_cell petCellPrefab=houses/pet_cell getMorePrefab=houses/more_cell emptyPrefab=houses/list_empty anchorFilterView=/Sheet/Filters:UIAnchor cellDelay=0.02
      + TolEnhancedGrid spacing=(14,14) padding=(6,8,6,20)
    Room anchor=top-left pivot=(0,0.5) pos=(36,-14) size=(480,96)
      + UIHouseRoomSelectView dropdownButton=@Name roomNameText=@Name/Room houseNameText=@Name/House anchorSelectScroller=@Houses anchorRoomDropdown=@Rooms anchorUnlockedPanel=@New uiHover=@
      + UIHover useMultipleWindows takesPress windowRects=(@Name,@Houses,@Rooms)
      Name anchor=stretch
        + Image sprite=ui/tag
        + UIButton
        + SelectableAudioTriggers
        House anchor=stretch margin=(40,8,100,54)
          + Label style=body fontSize=27 align=Left autoSize hitTarget=false
        Room anchor=stretch margin=(40,36,100,10)
          + Label style=heading fontSize=36 align=Left autoSize hitTarget=false
        Down anchor=right pivot=(0.5,0.5) pos=(-52,2) size=(52,52) angle=180
          + Image sprite=ui/up hitTarget=false
      Houses anchor=top-left pivot=(0,0) pos=(0,8) size=(460,350)
        + UIAnchor prefab=houses/house_list
      Rooms anchor=top-left pivot=(0,0) pos=(470,8) size=(460,350)
        + UIAnchor prefab=houses/room_list
      New anchor=top-left pos=(-20,18) size=(50,50)
        + UIAnchor prefab=hud/badge
    # Drawn over the name of the room: while its list is open, the first click anywhere else closes it.
    Filters anchor=top-right pivot=(1,0.5) pos=(-40,-14) size=(480,88)
      + UIAnchor prefab=houses/filters
  Edit anchor=stretch
    + UIAnchor prefab=houses/edit
  Curtain anchor=stretch
    + UIAnchor prefab=houses/curtain
