namespace Tolvane.Merrowdale.View;

/// <summary>Passes its resource and amount on to several widgets, such as an icon and a number.</summary>
public class UIResourceInfoList : UIResourceInfo
{
    public UIResourceInfo[] infos = [];

    public override T? Find<T>() where T : class => base.Find<T>() ?? infos.OfType<T>().FirstOrDefault();

    public override void OnResourceChanged()
    {
        foreach (UIResourceInfo? info in infos)
            info?.Initialize(Game!, SpecType, Count);
    }

    public override void OnUnload()
    {
        foreach (UIResourceInfo? info in infos)
            info?.OnUnload();
    }
}
