/*
 * Holds two settings; until changed, vibration is on and opt-out off.
 */
namespace Tolvane.Merrowdale.Model;

public class SettingsManager : AuxDataManager<SettingsManager>
{
    public bool isCCPAOptOut;
    public bool isVibrate = true;
}
