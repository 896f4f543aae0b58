/*
 * Passes one crop's id, game and view on to a list of widgets, skipping null entries, and unloads
 * them when it is unloaded.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Shows several aspects of the same crop.</summary>
public class CropInfoList : CropInfo
{
    public CropInfo?[] infoList = [];

    public override T? Find<T>() where T : class => FindAmong<T>(infoList);

    public override void OnInitialize()
    {
        foreach (CropInfo? info in infoList)
            info?.Initialize(AnyGame!, AnyGameView!, TemplateId!);
    }

    public override void OnUnload()
    {
        foreach (CropInfo? info in infoList)
            info?.Unload();
    }
}
