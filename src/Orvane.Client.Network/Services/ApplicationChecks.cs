using Kestrom.Engine.Log;

namespace Orvane.Client.Network.Services;

/// <summary>The build that the server expects.</summary>
public class Version(RawClientRequestHelper client)
{
    public void GetVersion(CallbackDelegate<VersionInfo>? callback) =>
        client.RequestWithLoading("/version", callback);
}

/// <summary>The protocols that the server still speaks.</summary>
public class CompatibleVersion(RawClientRequestHelper client)
{
    public void GetVersionsInfo(CallbackDelegate<Dictionary<long, string>>? callback) =>
        client.RequestWithLoading("/compatibleversion/getversionsinfo", callback);
}

/// <summary>Until when the server is closed; a time that has passed means that it is open.</summary>
public class MaintenanceStatus(RawClientRequestHelper client)
{
    public void GetMaintenanceEndTime(CallbackDelegate<UTCDateTime>? callback) =>
        client.RequestWithLoading("/maintenancestatus/getstatus", callback);

    public void GetMaintenanceEndTime(LanguageType request, CallbackDelegate<MaintenanceStatusInfo>? callback) =>
        client.RequestWithLoading("/maintenancestatus/getstatus2", request, callback);
}

/// <summary>Whether this build is under review by a store.</summary>
public class AppleReviewStatus(RawClientRequestHelper client)
{
    public void GetAppleReviewStatus(CallbackDelegate<bool>? callback) =>
        client.RequestWithLoading("/applereviewstatus/getstatus", callback);
}

/// <summary>Reports errors to the server's log.</summary>
public class LogError(RawClientRequestHelper client)
{
    public void ReportErrorBeforeLogin(LogContent requestInfo, CallbackDelegate<long>? callback, FailoverDelegate? failover = null) =>
        client.Request("/log/errorbeforelogin", requestInfo, callback, failover);

    public void ReportError(LogContent requestInfo, CallbackDelegate<long>? callback, FailoverDelegate? failover = null) =>
        client.Request("/log/error", requestInfo, callback, failover);
}

/// <summary>Developer commands, which a server refuses unless it was started for them.</summary>
public class Hotkey(RawClientRequestHelper client)
{
    public void Command(HotkeyForTestInfo requestInfo, CallbackDelegate? callback) =>
        client.Request("/hotkey", requestInfo, callback);

    public void Command<T>(HotkeyForTestInfo requestInfo, CallbackDelegate<T>? callback) =>
        client.Request("/hotkey", requestInfo, callback);

    public void MakePreset(PresetRequestInfo requestInfo, FailoverDelegate? failover) =>
        client.Request("/hotkey/preset", requestInfo, failover);
}
