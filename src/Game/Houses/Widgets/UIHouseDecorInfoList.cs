/*
 * Passes its subject, and later its unloading, to a list of info widgets, so that they act as one.
 */
namespace Tolvane.Merrowdale.View;

public class UIHouseDecorInfoList : UIHouseDecorInfo
{
    public UIHouseDecorInfo?[] infoList = [];

    public override T? Find<T>() where T : class => FindAmong<T>(infoList);

    public override void OnInitialize()
    {
        // An instance ID above 0 takes precedence, so that parts can find the placed piece.
        foreach (UIHouseDecorInfo? part in infoList)
            if (InstanceId > 0)
                part?.Initialize(Game!, GameView, InstanceId);
            else
                part?.Initialize(Game!, GameView, TemplateId);
    }

    public override void OnUnload()
    {
        foreach (UIHouseDecorInfo? part in infoList)
            part?.Unload();
    }
}
