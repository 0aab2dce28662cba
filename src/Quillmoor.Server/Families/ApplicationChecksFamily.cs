using Orvane.Network.API.Definitions;

namespace Quillmoor.Server.Families;

/// <summary>What the title screen asks before anyone signs in.</summary>
internal sealed class ApplicationChecksFamily(Realm realm) : Family(realm)
{
    private static readonly VersionInfo expected = SharedConstants.CreateVersionInfo();

    [Operation("/version", BeforeLogin = true, WhileClosed = true)]
    public VersionInfo GetVersion() => expected;

    /// <summary>The protocols that clients may speak.</summary>
    [Operation("/compatibleversion/getversionsinfo", BeforeLogin = true, WhileClosed = true)]
    public Dictionary<long, string> GetVersionsInfo() => new() { [expected.ProtocolCRC] = expected.ToString() };

    [Operation("/applereviewstatus/getstatus", BeforeLogin = true, WhileClosed = true)]
    public bool GetAppleReviewStatus() => false;

    /// <summary>A time that has passed means that the doors are open.</summary>
    [Operation("/maintenancestatus/getstatus", BeforeLogin = true, WhileClosed = true)]
    public UTCDateTime GetMaintenanceEndTime() => Realm.ClosedUntil ?? Clock.Now.AddDays(-1);

    [Operation("/maintenancestatus/getstatus2", BeforeLogin = true, WhileClosed = true)]
    public MaintenanceStatusInfo GetMaintenanceStatus(LanguageType language) =>
        new() { EndTime = GetMaintenanceEndTime(), Message = Realm.IsClosed ? Tables.MaintenanceNotice(language) : "" };
}
