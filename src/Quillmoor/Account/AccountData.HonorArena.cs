/*
 * Keeps the account's Honor Arena state: the free refreshes of the matching list, the winner with
 * the mascot, and the super grand slam rune. InitHonorArena loads these groups through the same
 * setters that serve later updates, so values that belong together are replaced together. The
 * refill and sale end times are only stored here; comparing them with the clock is left to the
 * readers.
 */
namespace Quillmoor;

public sealed partial class AccountData
{
    public UTCDateTime HonorArenaNextFreeMatchingListRefreshCountRefillTime { get; private set; }

    public int HonorArenaFreeMatchingListRefreshCount { get; private set; }

    public string HonorArenaWinnerMascotCharacterUniqueName { get; private set; } = "";

    public int HonorArenaSeasonIndoexOfMascotCharacter { get; private set; }

    public string HonorArenaWinnerName { get; private set; } = "";

    public string HonorArenaSuperGrandSlamRunePrefix { get; private set; } = "";

    public int HonorArenaSuperGrandSlamRuneUniqueIndex { get; private set; }

    public int HonorArenaSuperGrandSlamSeasonIndex { get; private set; }

    public UTCDateTime HonorArenaSuperGrandSlamRuneSaleEndTime { get; private set; }

    public bool HasNewHonorArenaSuperGrandSlamRune { get; private set; }

    public bool IsHonorWorldFirstEntered { get; private set; }

    /// <summary>
    /// The count and its refill time change as a pair, so a reader doesn't meet a new count beside
    /// the old time.
    /// </summary>
    public void SetHonorArenaFreeRefreshCountInfo(int count, UTCDateTime nextTime)
    {
        HonorArenaFreeMatchingListRefreshCount = count;
        HonorArenaNextFreeMatchingListRefreshCountRefillTime = nextTime;
    }

    public void SetHonorArenaMascotInfo(string uniqueName, int seasonIndex, string winnerName)
    {
        HonorArenaWinnerMascotCharacterUniqueName = uniqueName;
        HonorArenaSeasonIndoexOfMascotCharacter = seasonIndex;
        HonorArenaWinnerName = winnerName;
    }

    public void SetHonorArenaRuneInfo(HonorArenaSuperGrandSlamRuneInfo rune)
    {
        HonorArenaSuperGrandSlamRunePrefix = rune.NamePrefix;
        HonorArenaSuperGrandSlamRuneUniqueIndex = rune.RuneUniqueIndex;
        HonorArenaSuperGrandSlamSeasonIndex = rune.AchievedSeasonIndex;
        HonorArenaSuperGrandSlamRuneSaleEndTime = rune.SaleEndTime;
        HasNewHonorArenaSuperGrandSlamRune = rune.HasNewRune;
    }

    /// <summary>
    /// Changes the season alone and leaves the rest of the rune as it was; the next
    /// SetHonorArenaRuneInfo overwrites it.
    /// </summary>
    public void SetHonorArenaSuperGrandSlamSeasonIndex(int index) => HonorArenaSuperGrandSlamSeasonIndex = index;

    /// <summary>
    /// Drops only the flag; the rune's prefix, index and sale end time stay readable. The flag
    /// falls before the shopping manager is told, so whatever OnRuneBought reads from here already
    /// says false.
    /// </summary>
    public void SetSuperGrandSlamRuneAsBought()
    {
        HasNewHonorArenaSuperGrandSlamRune = false;
        Game.HonorArenaGrandSlamRuneShoppingManager.OnRuneBought();
    }

    public void SetHonorWorldFirstEntered() => IsHonorWorldFirstEntered = true;

    private void InitHonorArena(AccountInfo info)
    {
        SetHonorArenaFreeRefreshCountInfo(info.HonorArenaFreeMatchingListRefreshCount, info.HonorArenaNextFreeMatchingListRefreshCountRefillTime);
        SetHonorArenaMascotInfo(info.HonorArenaWinnerMascotCharacterUniqueName, info.HonorArenaSeasonIndoexOfMascotCharacter,
            info.HonorArenaWinnerName);
        // Packs the record's flat values into the type that the setter takes. A value added to
        // SetHonorArenaRuneInfo must be filled in here as well, or it would load as its default.
        SetHonorArenaRuneInfo(new()
        {
            NamePrefix = info.HonorArenaSuperGrandSlamRunePrefix,
            RuneUniqueIndex = info.HonorArenaSuperGrandSlamRuneUniqueIndex,
            AchievedSeasonIndex = info.HonorArenaSuperGrandSlamSeasonIndex,
            SaleEndTime = info.HonorArenaSuperGrandSlamRuneSaleEndTime,
            HasNewRune = info.HasNewHonorArenaSuperGrandSlamRune,
        });
        IsHonorWorldFirstEntered = info.IsHonorWorldFirstEntered;
    }
}
