/*
 * Request headers, the retry limit, the platform, and what patching needs, with a separate patch
 * list for each environment.
 */
namespace Quillmoor;

public static partial class ClientConstants
{
    public const string HttpWebRequsetContentTypeHeaderName = "Content-Type";
    public const string HttpWebRequsetContentTypeValue = "application/json; charset=UTF-8";
    public const int MaxRetryCount = 3;
    /// <summary>
    /// Fixed when compiling, so a build for another platform needs another value here.
    /// </summary>
    public const PlatformTypes PlatformType = PlatformTypes.GOOGLE;

    public const string ClientPatchTargetFileNameQA = "patchlist_client_naqa.txt";
    public const string ClientPatchTargetFileNameStage = "patchlist_client_nastage.txt";
    public const int FileCountDiffToDownloadZipPatchFile = 100;
}
