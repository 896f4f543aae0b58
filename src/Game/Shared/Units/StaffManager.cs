namespace Tolvane.Merrowdale.Model;

/// <summary>The IDs and levels of the staff. Not used by the shipped logic module.</summary>
public class StaffManager : AuxDataManager<StaffManager>
{
    public List<Staff> staffs = [];
}
