/*
 * A mutable pair in public fields; the key starts empty, not null.
 */
namespace Tolvane;

public class StringIntPair
{
    public string key = "";
    public int value;
}
