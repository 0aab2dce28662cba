namespace Quillmoor.Server.Families;

/// <summary>The inn keeps a seat for the last season's winner and a shelf for a champion's rune. No season has been held.</summary>
[Awaits("Arena")]
internal sealed class HonorArenaFamily(Realm realm) : Family(realm)
{
    [Operation("/honorarena/status")]
    public ArenaStatusInfo Status() => new() { SeasonID = "", CurrentSeasonID = "", TimeStamp = Clock.Now };

    [Operation("/honorarena/getwinnermascot")]
    public HonorArenaWinnerMascotInfo GetWinnerMascotCharacter() => new() { CharacterUniqueName = "", UserName = "" };

    [Operation("/honorarena/getsupergrandslamrune")]
    public HonorArenaSuperGrandSlamRuneInfo GetSuperGrandSlamRune() => new() { NamePrefix = "" };
}
