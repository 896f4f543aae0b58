namespace Merrowdale.ContentBuild;

/// <summary>Something wrong in the content; the message names the file.</summary>
public sealed class ContentException(string message) : Exception(message);
