/*
 * Holds the staff in one list, which starts out empty.
 */
namespace Tolvane.Merrowdale.Model;

public class StaffManager : AuxDataManager<StaffManager>
{
    public List<Staff> staffs = [];
}
