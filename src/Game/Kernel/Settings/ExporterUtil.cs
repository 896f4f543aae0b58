namespace Tolvane;

/// <summary>Flags for tools that write the game's content; off in the running game.</summary>
public static class ExporterUtil
{
    private static bool m_isExporter, m_isBuildMachine;
    private static int m_exporterHash;

    public static void SetIsExporter(bool isExporter)
    {
        if (isExporter && !m_isExporter)
            m_exporterHash = DateTime.Now.GetHashCode();
        m_isExporter = isExporter;
    }

    public static bool IsExporter() => m_isExporter;

    /// <summary>Returns a number that identifies the current export run.</summary>
    public static int GetExportStartHash() => m_exporterHash;

    public static void SetIsBuildMachine(bool isBuildMachine) => m_isBuildMachine = isBuildMachine;

    public static bool IsBuildMachine() => m_isBuildMachine;
}
