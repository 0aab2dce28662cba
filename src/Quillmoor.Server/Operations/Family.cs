namespace Quillmoor.Server.Operations;

/// <summary>Operations on one subject, one class a family of paths. The server finds them by themselves.</summary>
internal abstract class Family(Realm realm)
{
    protected Realm Realm => realm;
    protected ServerClock Clock => realm.Clock;
    protected GameTables Tables => realm.Tables;
    protected PlayerRegistry Players => realm.Players;
}
