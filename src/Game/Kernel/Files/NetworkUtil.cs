namespace Tolvane;

public static class NetworkUtil
{
    /// <summary>Two parts of an address with exactly one slash between them.</summary>
    public static string UrlCombine(string uri1, string uri2) => $"{uri1.TrimEnd('/')}/{uri2.TrimStart('/')}";

    /// <summary>What follows the backend's own address.</summary>
    public static string? GetRelativeUrl(string? fullUrl) =>
        string.IsNullOrEmpty(fullUrl) ? fullUrl : TolRestAPI.backendWeightedPaths.GetRelativePath(fullUrl)!.TrimStart('/');
}
