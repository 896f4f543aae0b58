namespace Tolvane;

/// <summary>Chooses the frame rate and measures it.</summary>
public class TolFPSSubManager : MetaSubManager
{
}
