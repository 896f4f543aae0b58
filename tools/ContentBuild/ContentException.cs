namespace Merrowdale.ContentBuild;

/// <summary>An error in the content. The message names the file.</summary>
public sealed class ContentException(string message) : Exception(message);
