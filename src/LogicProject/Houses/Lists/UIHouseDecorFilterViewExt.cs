/*
 * Defines the filters for decor and keeps the player's choice of them. SelectedFilters on the view
 * is the shared state, and both the dropdown and the row of chosen filters change it through
 * Choose. Each such change ends in Change, which closes the dropdown, redraws the row and raises
 * onFilterChanged. Lists then ask IsInFilter, IsPetInFilter or IsLootboxInFilter what to show.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>A filter for the player's stock: a kind of decor or a style.</summary>
internal sealed record DecorFilter(string Term, Func<HouseDecorTemplate, bool> Passes, bool IsForPets = false, bool IsStyle = false)
{
    /// <summary>
    /// Pets get a filter that passes no decor; IsPetInFilter looks at its IsForPets flag instead.
    /// Style filters use HasFlag because one piece can carry several tags.
    /// </summary>
    internal static readonly DecorFilter[] All =
    [
        .. Enum.GetValues<HouseDecorSubType>()
            .Where(static kind => kind is not (HouseDecorSubType.None or HouseDecorSubType.Pets or HouseDecorSubType.PetItems
                or HouseDecorSubType.Vehicles))
            .Select(static kind => new DecorFilter("HouseDecorSubType/" + kind, decor => decor.decorSubType == kind)),
        new DecorFilter("HouseDecorSubType/" + HouseDecorSubType.Pets, static _ => false, IsForPets: true),
        .. Enum.GetValues<HouseDecorTags>().Where(static tag => tag != HouseDecorTags.None)
            .Select(static tag => new DecorFilter("HouseDecorTag/" + tag, decor => decor.decorTag.HasFlag(tag), IsStyle: true)),
    ];
}

public static class UIHouseDecorFilterViewExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIHouseDecorFilterView view, House house, object filterModel)
    {
        // Starts without filters and does not raise onFilterChanged.
        view.SelectedFilters = [];
        view.dropdownView?.onFilterAddRequested = filter => Choose(game, gameView, view, filter);
        ShowChosen(game, gameView, view);
    }

    public static void ClearAllFilters(this UIHouseDecorFilterView view)
    {
        HouseGame game = view.Game!;
        HouseGameView gameView = view.GameView!;
        view.SelectedFilters!.Clear();
        Change(game, gameView, view);
    }

    public static void OnClearAllButtonClick(HouseGame game, HouseGameView gameView, UIHouseDecorFilterView view) => view.ClearAllFilters();

    /// <summary>
    /// Filters of the same sort widen the choice, while kinds and styles narrow each other. With
    /// kinds A and B and style S chosen, a piece must be of kind A or B and also have style S. With
    /// no filters there are no groups, so any known piece passes; an unknown id never does.
    /// </summary>
    public static bool IsInFilter(this UIHouseDecorFilterView view, string decorId) =>
        HouseDecorTemplate.GetById(decorId) is { } decor
            && Chosen(view).GroupBy(static f => f.IsStyle).All(group => group.Any(f => f.Passes(decor)));

    /// <summary>
    /// Loot boxes match no filter, so they show only while none is chosen.
    /// </summary>
    public static bool IsLootboxInFilter(this UIHouseDecorFilterView view, string lootboxId) => view.SelectedFilters is not { Count: > 0 };

    /// <summary>
    /// Pets show without filters or with the pets filter. A style chosen next to it does not hide
    /// them.
    /// </summary>
    public static bool IsPetInFilter(this UIHouseDecorFilterView view, string petId) =>
        !Chosen(view).Any() || Chosen(view).Any(static f => f.IsForPets);

    private static IEnumerable<DecorFilter> Chosen(UIHouseDecorFilterView view) => view.SelectedFilters?.OfType<DecorFilter>() ?? [];

    /// <summary>Adds a filter, or removes it if it was chosen before.</summary>
    private static void Choose(HouseGame game, HouseGameView gameView, UIHouseDecorFilterView view, object filter)
    {
        // Remove tells whether the filter was already chosen, so it must run before the list is
        // cleared. In single mode with A chosen, picking B leaves only B, and picking B again
        // leaves none.
        bool wasChosen = view.SelectedFilters!.Remove(filter);
        if (view.isSingleFilter)
            view.SelectedFilters.Clear();
        if (!wasChosen)
            view.SelectedFilters.Add(filter);
        Change(game, gameView, view);
    }

    /// <summary>
    /// The event comes last, so its handlers see the new choice with the dropdown already closed.
    /// </summary>
    private static void Change(HouseGame game, HouseGameView gameView, UIHouseDecorFilterView view)
    {
        view.dropdownView?.CloseAllDropdowns();
        ShowChosen(game, gameView, view);
        view.onFilterChanged?.Invoke();
    }

    private static void ShowChosen(HouseGame game, HouseGameView gameView, UIHouseDecorFilterView view)
    {
        // With a single filter, its own cell is enough to remove it, so the button appears from
        // two on.
        view.clearAllButton?.GameObject.SetActive(view.SelectedFilters is { Count: > 1 });
        if (view.selectedScroller is not { } chosen)
            return;
        chosen.onAddFilterClick = () => view.dropdownView?.OpenDropdown(game, gameView, view.FilterModel!);
        chosen.onRemoveFilterClick = filter => Choose(game, gameView, view, filter);
        chosen.Initialize(game, gameView, view.SelectedFilters!, isDelayLoad: false, isKeepPosition: false);
    }
}
