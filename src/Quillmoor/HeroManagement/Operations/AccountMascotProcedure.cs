namespace Quillmoor;

public static class AccountMascotProcedure
{
    /// <summary>Notes that a hero of this kind has been hired. The server does the same by itself.</summary>
    public static void TryUnlockAccountMascot(HeroSpec spec) =>
        MascotRules.Unlock(GameInstance.Instance.PlayerData.AccountData.AccountMascotUnlockState, spec);
}
