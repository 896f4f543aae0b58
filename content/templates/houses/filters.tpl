# The filter at work, and the list of kinds to choose another from.
Filters anchor=stretch
  + UIHouseDecorFilterView isSingleFilter=true clearAllButton=@Clear selectedScroller=@Chosen dropdownView=@Kinds
  Chosen anchor=stretch
    + UIHouseDecorFilterSelectedScroller enhancedGrid=@ addFilterPrefab=houses/filter_add selectedFilterPrefab=houses/filter_chosen
    + TolEnhancedGrid flow=DownThenRight maxPerGroup=1
  Clear anchor=right pivot=(0.5,0.5) pos=(-6,26) size=(52,52) inactive
    + Image sprite=ui/close
    + UIButton
  Kinds anchor=bottom-right pivot=(1,0) pos=(0,98) size=(430,620)
    + UIHouseDecorFilterDropdownView anchorDropdowns=(@List:UIAnchor)
    List anchor=stretch
      + UIAnchor prefab=houses/filter_list
