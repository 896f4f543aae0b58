namespace Tolvane;

public static class NetworkUtil
{
    /// <summary>Joins two parts of a URL with exactly one slash.</summary>
    public static string UrlCombine(string uri1, string uri2) => $"{uri1.TrimEnd('/')}/{uri2.TrimStart('/')}";

    /// <summary>Returns the part of a URL after the backend's base URL.</summary>
    public static string? GetRelativeUrl(string? fullUrl) =>
        string.IsNullOrEmpty(fullUrl) ? fullUrl : TolRestAPI.backendWeightedPaths.GetRelativePath(fullUrl)!.TrimStart('/');
}
