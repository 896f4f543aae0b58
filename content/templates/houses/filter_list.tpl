# All kinds and styles to filter by.
FilterList anchor=stretch
  + Image sprite=ui/panel@lilac
  List anchor=stretch margin=(30,34,30,38)
    + UIHouseDecorFilterDropdownScroller enhancedGrid=@ cellPrefab=houses/filter_cell
    + TolEnhancedGrid spacing=(0,8) padding=(4,6,4,6) maxPerGroup=1
