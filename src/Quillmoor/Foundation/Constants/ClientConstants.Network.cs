namespace Quillmoor;

public static partial class ClientConstants
{
    public const string HttpWebRequsetContentTypeHeaderName = "Content-Type";
    public const string HttpWebRequsetContentTypeValue = "application/json; charset=UTF-8";
    public const int HTTPRequestTimeOutSeconds = 60;
    public const int MaxRetryCount = 3;
    public const string RestAPIPost = "POST";
    public const string RestAPIGet = "GET";
    public const string RestAPIPut = "PUT";
    public const string JsonDataEmptyData = "{}";
    public const PlatformTypes PlatformType = PlatformTypes.GOOGLE;

    public const string ClientPatchTargetFileNameQA = "patchlist_client_naqa.txt";
    public const string ClientPatchTargetFileNameStage = "patchlist_client_nastage.txt";
    public const string VersionTextStage = "[Stage] ";
    public const string VersionTextLocal = "[Local] ";
    public const string VersionTextDev = "[Dev] ";
    public const string VersionTextQA = "[QA] ";
    public const int FileCountDiffToDownloadZipPatchFile = 100;
}
