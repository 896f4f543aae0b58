# A cabin that doesn't rock.
House : houses/room
  Places
    Placement_WItem_Porthole_01 px=(320,220)
    Placement_WItem_Porthole_02 px=(760,220)
    Placement_FItem_BedTeal px=(250,740)
    Placement_FItem_TrunkBerry px=(620,700)
    Placement_FItem_Aquarium px=(900,730)
