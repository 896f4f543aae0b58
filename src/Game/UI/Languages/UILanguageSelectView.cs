/*
 * Lists the languages in a scrolling grid and switches to one after the player confirms it. A
 * language is passed around as its index in LanguageManager, which is also the data index of its
 * cell. A choice travels upward through the onLanguageSelected delegates, from cell to scroller to
 * view, and the view then opens the confirmation dialog. The view subscribes while it is active;
 * the scroller and the cells drop their subscribers on unload.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>The panel in which the player chooses the language. Each language is listed by its native name.</summary>
public class UILanguageSelectView : UIOverlay
{
    public UILanguageSelectScroller? scroller;

    public override void OnOpen()
    {
        base.OnOpen();
        scroller?.OnInitialize(isDelayLoad: false, isKeepPosition: true);
    }

    public override void OnUnload()
    {
        scroller?.Unload();
        base.OnUnload();
    }

    /// <summary>
    /// Ignores the language already in use; otherwise nothing changes until the dialog is accepted.
    /// Without a MetaView or its popup subview, the choice has no effect.
    /// </summary>
    public void OnLanguageSelected(int languageIndex)
    {
        if (languageIndex == LanguageManager.GetCurrentLanguageIndex())
            return;
        MetaManager.MetaView?.GetSubView<PopupDialogSubView>()?.ShowPopupDialog("Languages/Title", "Languages/ChangeConfirm", "Word/Yes",
            isShowRejectButton: true,
            rejectButtonText: ScriptLocalization.Word.Cancel, acceptedCallback: () =>
            {
                RequestClose();
                LanguageManager.SetLanguage(LanguageManager.GetLanguageByIndex(languageIndex)!);
            });
    }

    protected override void Activated()
    {
        base.Activated();
        if (scroller == null)
            return;
        // Removing first does nothing if there is no subscription, and keeps a repeated activation
        // from handling each choice twice.
        scroller.onLanguageSelected -= OnLanguageSelected;
        scroller.onLanguageSelected += OnLanguageSelected;
    }

    protected override void Deactivated()
    {
        base.Deactivated();
        if (scroller != null)
            scroller.onLanguageSelected -= OnLanguageSelected;
    }
}

public class UILanguageSelectScroller : EnhancedGridScroller
{
    public TolAssetPrefab cellPrefab = new();
    public Action<int>? onLanguageSelected;

    public void Initialize() => OnInitialize(isDelayLoad: false, isKeepPosition: true);

    public override int GetCellCount(VirtualGrid grid) => LanguageManager.GetLanguageCount();

    public override EnhancedGridCell? GetCellPrefab(int dataIndex) => cellPrefab.GetPrefab<UILanguageSelectCell>();

    public override void UpdateCell(VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout,
        GridGroupLayout groupLayout)
    {
        if (cell is not UILanguageSelectCell language)
            return;
        language.Initialize(dataIndex);
        // The same cell may be updated again; without the removal, one click would then be
        // reported several times.
        language.onLanguageSelected -= OnLanguageSelected;
        language.onLanguageSelected += OnLanguageSelected;
    }

    public override void OnPostInitialize()
    {
        base.OnPostInitialize();
        enhancedGrid?.JumpTo(LanguageManager.GetCurrentLanguageIndex(), new Vector2(0, 0.5f));
    }

    public override void OnUnload()
    {
        onLanguageSelected = null;
        base.OnUnload();
    }

    private void OnLanguageSelected(int languageIndex) => onLanguageSelected?.Invoke(languageIndex);
}

public class UILanguageSelectCell : EnhancedGridCell
{
    public UIButton? button;
    public Image? buttonBg;
    public TolAssetFontTextTMPro? font;
    public TolAssetSprite selectedSprite = new(), notSelectedSprite = new();
    public Action<int>? onLanguageSelected;

    /// <summary>
    /// Set by Initialize, which has to run before a click or RefreshSelectStatus: until then it is
    /// 0, the same as for the first language.
    /// </summary>
    private int languageIndex_;

    public void Initialize(int languageIndex)
    {
        languageIndex_ = languageIndex;
        string language = LanguageManager.GetLanguageByIndex(languageIndex) ?? "";
        button?.buttonText?.Text = LanguageManager.GetLanguageDisplayName(language) ?? "";
        // Takes the font of the listed language, not of the current one, since the name is shown
        // in its own language.
        font?.SetAndUpdate(new TolAssetFontTMPro(LanguageManager.GetFontName(language)));
        RefreshSelectStatus();
    }

    /// <summary>
    /// Compares only when called, so after a language change a cell keeps its old background until
    /// this runs again.
    /// </summary>
    public void RefreshSelectStatus() =>
        buttonBg?.Sprite = (languageIndex_ == LanguageManager.GetCurrentLanguageIndex() ? selectedSprite : notSelectedSprite).GetSprite();

    public override void OnUnload()
    {
        base.OnUnload();
        onLanguageSelected = null;
    }

    private void OnButtonClick() => onLanguageSelected?.Invoke(languageIndex_);
}
