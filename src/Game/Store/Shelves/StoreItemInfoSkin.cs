/*
 * Shows an offer's skin through a hook, and groups several offer widgets so that they are
 * initialized, searched and unloaded as one.
 */
namespace Tolvane.Merrowdale.View;

public class StoreItemInfoSkin : StoreItemInfo
{
    public UISkinInfo? skinInfo;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => skinInfo?.Unload();
}

/// <summary>Shows several aspects of one offer.</summary>
public class StoreItemInfoList : StoreItemInfo
{
    public StoreItemInfo?[] infoList = [];

    public override T? Find<T>() where T : class => FindAmong<T>(infoList);

    public override void OnInitialize()
    {
        // Each part goes through its own full Initialize with this list's offer; empty slots are
        // skipped.
        foreach (StoreItemInfo? part in infoList)
            part?.Initialize(Game!, GameView, Offer);
    }

    public override void OnUnload()
    {
        foreach (StoreItemInfo? part in infoList)
            part?.Unload();
    }
}
