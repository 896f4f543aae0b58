# The active filters, and the list of kinds and styles.
Filters anchor=stretch
  + UIHouseDecorFilterView clearAllButton=@Clear selectedScroller=@Chosen dropdownView=@Kinds
  Chosen anchor=stretch
    + UIHouseDecorFilterSelectedScroller enhancedGrid=@ addFilterPrefab=houses/filter_add addFilterSmallPrefab=houses/filter_add_small selectedFilterPrefab=houses/filter_chosen
    + TolEnhancedGrid flow=DownThenRight maxPerGroup=1 spacing=(8,8)
  Clear anchor=right pivot=(0.5,0.5) pos=(6,34) size=(50,50) inactive
    + Image sprite=ui/close
    + UIButton
  Kinds anchor=bottom-right pivot=(1,0) pos=(0,98) size=(430,620)
    + UIHouseDecorFilterDropdownView closeButton=@Beside anchorDropdowns=(@List:UIAnchor)
    Beside anchor=center size=(5000,5000) inactive
      + Image color=#00000000
      + UIButton pressScale=1
      + EscapeButton
    List anchor=stretch
      + UIAnchor prefab=houses/filter_list
